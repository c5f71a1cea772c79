import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { activityOperations } from './activities/operations';
import { distributionOperations } from './distribution/operations';
import { taskOperations } from './operations';

export const tasksFeature = {
  routes: {
    ViewTaskToday: salesPage(24351, () => import('./TaskTodayPage')),
    ViewTaskHistory: salesPage(24352, () => import('./TaskHistoryPage')),
    ViewMarketList: salesPage(24353, () => import('./MarketTaskListPage')),
    ViewCustomList: salesPage(24354, () => import('./CustomTaskListPage')),
    VipTask: salesPage(24355, () => import('./vip/VipTaskPage')),
    VipHandle: salesPage(24356, () => import('./vip/VipHandlePage')),
    VipSaleList: salesPage(24357, () => import('./vip/VipSaleListPage')),
    TaskCenterListPage: salesPage(24358, () => import('./taskCentre/TaskCentreListPage')),
    ViewTaskCenter: salesPage(24359, () => import('./taskCentre/MerchantTaskCentrePage')),
    ViewTaskComplete: salesPage(24360, () => import('./taskDetail/TaskDetailPage')),
    ViewStoreConfirmGoods: salesPage(24361, () => import('./ConfirmGoodsPage')),
    CompleteTasksPage: salesPage(24362, () => import('./CompleteTasksPage')),
    ViewSkuList: salesPage(24363, () => import('./skuWarnings/SkuTaskListPage')),
    ViewSkuFeedback: salesPage(24364, () => import('./skuWarnings/SkuFeedbackPage')),
    ViewSkuFeedbackDetail: salesPage(24365, () => import('./skuWarnings/SkuFeedbackDetailPage')),
    ViewGrabTask: salesPage(24366, () => import('./activities/targetGrab/GrabPage')),
    ViewGrabTaskShare: salesPage(24367, () => import('./activities/targetGrab/GrabSharePage')),
    ViewTaskHistoryList: salesPage(24368, () => import('./activities/targetGrab/GrabHistoryPage')),
    ViewFoxHunt: salesPage(24369, () => import('./activities/bonus/BonusPage')),
    ViewFoxHuntBonus: salesPage(24370, () => import('./activities/bonus/BonusLinesPage')),
    ViewFoxHuntRule: salesPage(24371, () => import('./activities/bonus/BonusRulesPage')),
    JobAssignEntryPage: salesPage(24372, () => import('./distribution/JobAssignPage')),
    ViewTaskDistribute: salesPage(24373, () => import('./distribution/DistributionPage')),
    ViewMultiSelMerchantList: salesPage(24374, () => import('./distribution/CollectedMerchantsPage')),
    ViewBrannockTaskList: salesPage(24375, () => import('./distribution/SalespersonTasksPage')),
    ViewAimDistribute: salesPage(24376, () => import('./distribution/TargetPage')),
    TargetIndicatorChooserPage: salesPage(24377, () => import('./distribution/IndicatorPage')),
  },
  operations: { ...taskOperations, ...distributionOperations, ...activityOperations },
} satisfies SalesFeature;
