import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const FinanceRoute = {
  ViewFinancePayment: UnbuiltPage,
  ViewFinancialPaymentDetails: UnbuiltPage,
};

export const financePaymentStores = { financePaymentStore: {} };

export const financePaymentActions = {
  financePaymentAction: callsOf(operations),
};

export const cashHandInFeature = {
  routes: FinanceRoute,
  stores: financePaymentStores,
  actions: financePaymentActions,
  operations,
} satisfies DriverFeature;
