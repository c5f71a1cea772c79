import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { caseDetailOperations } from './details/operations';
import { exchangeOperations } from './exchange/operations';
import { afterSalesOperations } from './operations';
import { caseOperations } from './shared/operations';

export const afterSalesFeature = {
  routes: {
    ViewApply: lazyPage(() => import('./apply/OrderGoodsPage')),
    ViewApplyType: lazyPage(() => import('./apply/ApplicationKindPage')),
    ViewReturnTypeSel: lazyPage(() => import('./apply/ReturnOrCompensationPage')),
    ViewReturnApplay: lazyPage(() => import('./apply/ReturnPage')),
    ViewCompensateApply: lazyPage(() => import('./apply/CompensationPage')),
    ViewPromiseCompensateApply: lazyPage(() => import('./apply/PromisePage')),
    ViewReplenishGoods: lazyPage(() => import('./exchange/ExchangePage')),
    ViewReplenishInfo: lazyPage(() => import('./exchange/ReimbursementPage')),
    ViewApplySuccess: lazyPage(() => import('./exchange/ResultPage')),
    ViewReplenishDetail: lazyPage(() => import('./exchange/CasePage')),
    ViewBillDetail: lazyPage(() => import('./exchange/BillPage')),
    ViewCheckBill: lazyPage(() => import('./exchange/BillChangePage')),
    ViewReturnGoodsDetail: lazyPage(() => import('./details/ReturnDetailPage')),
    ViewReturnSchedule: lazyPage(() => import('./details/ReturnStepsPage')),
    ViewDriveOrder: lazyPage(() => import('./details/DriverChangePage')),
    ViewCompensateDetail: lazyPage(() => import('./details/GoodsCompensationPage')),
    ViewAllOrderReturnDetail: lazyPage(() => import('./details/OrderCompensationPage')),
    ViewAfterSaleList: lazyPage(() => import('./lists/MerchantCasesPage')),
    ViewServiceList: lazyPage(() => import('./lists/ServiceListPage')),
    ViewManagerTaskList: lazyPage(() => import('./lists/ManagerTasksPage')),
    ViewAfterSaleTaskList: lazyPage(() => import('./lists/TasksPage')),
  },
  operations: { ...afterSalesOperations, ...caseOperations, ...caseDetailOperations, ...exchangeOperations },
} satisfies SalesFeature;
