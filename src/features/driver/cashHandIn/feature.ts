import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const FinanceRoute = {
  ViewFinancePayment: lazyPage(() => import('./FinancePaymentPage')),
  ViewFinancialPaymentDetails: lazyPage(() => import('./PaymentDetailsPage')),
};

export const financePaymentStores = { financePaymentStore: {} };

export const financePaymentActions = {
  financePaymentAction: callsOf(operations),
};

export type FinancePaymentActions = typeof financePaymentActions;

export const cashHandInFeature = {
  routes: FinanceRoute,
  stores: financePaymentStores,
  actions: financePaymentActions,
  operations,
} satisfies DriverFeature;
