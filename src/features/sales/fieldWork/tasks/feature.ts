import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { activityOperations } from './activities/operations';
import { distributionOperations } from './distribution/operations';
import { taskOperations } from './operations';

export const tasksFeature = {
  routes: {
    ViewTaskToday: lazyPage(() => import('./TaskTodayPage')),
    ViewTaskHistory: lazyPage(() => import('./TaskHistoryPage')),
    ViewMarketList: lazyPage(() => import('./MarketTaskListPage')),
    ViewCustomList: lazyPage(() => import('./CustomTaskListPage')),
    VipTask: lazyPage(() => import('./vip/VipTaskPage')),
    VipHandle: lazyPage(() => import('./vip/VipHandlePage')),
    VipSaleList: lazyPage(() => import('./vip/VipSaleListPage')),
    TaskCenterListPage: lazyPage(() => import('./taskCentre/TaskCentreListPage')),
    ViewTaskCenter: lazyPage(() => import('./taskCentre/MerchantTaskCentrePage')),
    ViewTaskComplete: lazyPage(() => import('./taskDetail/TaskDetailPage')),
    ViewStoreConfirmGoods: lazyPage(() => import('./ConfirmGoodsPage')),
    CompleteTasksPage: lazyPage(() => import('./CompleteTasksPage')),
    ViewSkuList: lazyPage(() => import('./skuWarnings/SkuTaskListPage')),
    ViewSkuFeedback: lazyPage(() => import('./skuWarnings/SkuFeedbackPage')),
    ViewSkuFeedbackDetail: lazyPage(() => import('./skuWarnings/SkuFeedbackDetailPage')),
    ViewGrabTask: lazyPage(() => import('./activities/targetGrab/GrabPage')),
    ViewGrabTaskShare: lazyPage(() => import('./activities/targetGrab/GrabSharePage')),
    ViewTaskHistoryList: lazyPage(() => import('./activities/targetGrab/GrabHistoryPage')),
    ViewFoxHunt: lazyPage(() => import('./activities/bonus/BonusPage')),
    ViewFoxHuntBonus: lazyPage(() => import('./activities/bonus/BonusLinesPage')),
    ViewFoxHuntRule: lazyPage(() => import('./activities/bonus/BonusRulesPage')),
    JobAssignEntryPage: lazyPage(() => import('./distribution/JobAssignPage')),
    ViewTaskDistribute: lazyPage(() => import('./distribution/DistributionPage')),
    ViewMultiSelMerchantList: lazyPage(() => import('./distribution/CollectedMerchantsPage')),
    ViewBrannockTaskList: lazyPage(() => import('./distribution/SalespersonTasksPage')),
    ViewAimDistribute: lazyPage(() => import('./distribution/TargetPage')),
    TargetIndicatorChooserPage: lazyPage(() => import('./distribution/IndicatorPage')),
  },
  operations: { ...taskOperations, ...distributionOperations, ...activityOperations },
} satisfies SalesFeature;
