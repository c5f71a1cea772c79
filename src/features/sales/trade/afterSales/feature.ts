import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { caseDetailOperations } from './details/operations';
import { exchangeOperations } from './exchange/operations';
import { afterSalesOperations } from './operations';
import { caseOperations } from './shared/operations';

export const afterSalesFeature = {
  routes: {
    ViewApply: salesRoute(24550, () => import('./apply/OrderGoodsPage')),
    ViewApplyType: salesRoute(24551, () => import('./apply/ApplicationKindPage')),
    ViewReturnTypeSel: salesRoute(24552, () => import('./apply/ReturnOrCompensationPage')),
    ViewReturnApplay: salesRoute(24553, () => import('./apply/ReturnPage')),
    ViewCompensateApply: salesRoute(24554, () => import('./apply/CompensationPage')),
    ViewPromiseCompensateApply: salesRoute(24555, () => import('./apply/PromisePage')),
    ViewReplenishGoods: salesRoute(24556, () => import('./exchange/ExchangePage')),
    ViewReplenishInfo: salesRoute(24557, () => import('./exchange/ReimbursementPage')),
    ViewApplySuccess: salesRoute(24558, () => import('./exchange/ResultPage')),
    ViewReplenishDetail: salesRoute(24559, () => import('./exchange/CasePage')),
    ViewBillDetail: salesRoute(24560, () => import('./exchange/BillPage')),
    ViewCheckBill: salesRoute(24561, () => import('./exchange/BillChangePage')),
    ViewReturnGoodsDetail: salesRoute(24562, () => import('./details/ReturnDetailPage')),
    ViewReturnSchedule: salesRoute(24563, () => import('./details/ReturnStepsPage')),
    ViewDriveOrder: salesRoute(24564, () => import('./details/DriverChangePage')),
    ViewCompensateDetail: salesRoute(24565, () => import('./details/GoodsCompensationPage')),
    ViewAllOrderReturnDetail: salesRoute(24566, () => import('./details/OrderCompensationPage')),
    ViewAfterSaleList: salesRoute(24567, () => import('./lists/MerchantCasesPage')),
    ViewServiceList: salesRoute(24568, () => import('./lists/ServiceListPage')),
    ViewManagerTaskList: salesRoute(24569, () => import('./lists/ManagerTasksPage')),
    ViewAfterSaleTaskList: salesRoute(24570, () => import('./lists/TasksPage')),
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
