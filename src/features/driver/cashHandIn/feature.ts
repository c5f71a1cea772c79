import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V2_API } = apiConstant;

const operations = {
  getDriverReceiveList: {
    path: `${V2_API}/appDriverReceiveMoneyService/appDriverReceiveMoneyService/getDriverReceiveList`,
  },
  getDriverReceiveDetail: {
    path: `${V2_API}/appDriverReceiveMoneyService/appDriverReceiveMoneyService/getDriverReceiveDetail`,
  },
  checkApply: { path: `${V2_API}/appDriverReceiveMoneyService/appDriverReceiveMoneyService/checkApply` },
  payMoney: { path: `${V2_API}/appDriverReceiveMoneyService/appDriverReceiveMoneyService/payMoney` },
};

export const FinanceRoute = {
  ViewFinancePayment: UnbuiltPage,
  ViewFinancialPaymentDetails: UnbuiltPage,
};

export const financePaymentStores = { financePaymentStore: {} };

export const financePaymentActions = {
  financePaymentAction: callsOf(operations),
};

export const cashHandInFeature: DriverFeature = {
  routes: FinanceRoute,
  stores: financePaymentStores,
  actions: financePaymentActions,
  operations,
};
