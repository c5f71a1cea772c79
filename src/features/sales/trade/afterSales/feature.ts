import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { caseDetailOperations } from './details/operations';
import { exchangeOperations } from './exchange/operations';
import { afterSalesOperations } from './operations';
import { caseOperations } from './shared/operations';

export const afterSalesFeature = {
  routes: {
    ViewApply: salesPage(24550, () => import('./apply/OrderGoodsPage')),
    ViewApplyType: salesPage(24551, () => import('./apply/ApplicationKindPage')),
    ViewReturnTypeSel: salesPage(24552, () => import('./apply/ReturnOrCompensationPage')),
    ViewReturnApplay: salesPage(24553, () => import('./apply/ReturnPage')),
    ViewCompensateApply: salesPage(24554, () => import('./apply/CompensationPage')),
    ViewPromiseCompensateApply: salesPage(24555, () => import('./apply/PromisePage')),
    ViewReplenishGoods: salesPage(24556, () => import('./exchange/ExchangePage')),
    ViewReplenishInfo: salesPage(24557, () => import('./exchange/ReimbursementPage')),
    ViewApplySuccess: salesPage(24558, () => import('./exchange/ResultPage')),
    ViewReplenishDetail: salesPage(24559, () => import('./exchange/CasePage')),
    ViewBillDetail: salesPage(24560, () => import('./exchange/BillPage')),
    ViewCheckBill: salesPage(24561, () => import('./exchange/BillChangePage')),
    ViewReturnGoodsDetail: salesPage(24562, () => import('./details/ReturnDetailPage')),
    ViewReturnSchedule: salesPage(24563, () => import('./details/ReturnStepsPage')),
    ViewDriveOrder: salesPage(24564, () => import('./details/DriverChangePage')),
    ViewCompensateDetail: salesPage(24565, () => import('./details/GoodsCompensationPage')),
    ViewAllOrderReturnDetail: salesPage(24566, () => import('./details/OrderCompensationPage')),
    ViewAfterSaleList: salesPage(24567, () => import('./lists/MerchantCasesPage')),
    ViewServiceList: salesPage(24568, () => import('./lists/ServiceListPage')),
    ViewManagerTaskList: salesPage(24569, () => import('./lists/ManagerTasksPage')),
    ViewAfterSaleTaskList: salesPage(24570, () => import('./lists/TasksPage')),
  },
  otherPages: {
    ViewApply: 24571,
    ViewRefundDetail: 24572,
    ViewExchangeGoodsDetail: 24573,
    ViewExchangeGoods: 24574,
    ViewExchangeInfo: 24575,
  },
  operations: { ...afterSalesOperations, ...caseOperations, ...caseDetailOperations, ...exchangeOperations },
} satisfies SalesFeature;
