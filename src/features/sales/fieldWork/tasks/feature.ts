/*
 * Gathers the pages and service calls for tasks into one object that the sales shell can take in.
 * Each route ties a page name to a number and to a function that imports the page, so a page's
 * module is loaded when that function is called and not when this one is. The calls come from
 * three tables that stay with their own topics and are merged here under their own names.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { activityOperations } from './activities/operations';
import { distributionOperations } from './distribution/operations';
import { taskOperations } from './operations';

/**
 * The names are what pages are opened by, as in `open('ViewTaskDistribute')`, so renaming one
 * breaks its callers. The numbers run from 24351 to 24377 without a repeat. In `operations` a
 * later table silently replaces an equal name from an earlier one, so names must differ across all
 * three. `satisfies` checks the shape but keeps the exact keys in the type.
 */
export const tasksFeature = {
  routes: {
    ViewTaskToday: salesRoute(24351, () => import('./TaskTodayPage')),
    ViewTaskHistory: salesRoute(24352, () => import('./TaskHistoryPage')),
    ViewMarketList: salesRoute(24353, () => import('./MarketTaskListPage')),
    ViewCustomList: salesRoute(24354, () => import('./CustomTaskListPage')),
    VipTask: salesRoute(24355, () => import('./vip/VipTaskPage')),
    VipHandle: salesRoute(24356, () => import('./vip/VipHandlePage')),
    VipSaleList: salesRoute(24357, () => import('./vip/VipSaleListPage')),
    TaskCenterListPage: salesRoute(24358, () => import('./taskCentre/TaskCentreListPage')),
    ViewTaskCenter: salesRoute(24359, () => import('./taskCentre/MerchantTaskCentrePage')),
    ViewTaskComplete: salesRoute(24360, () => import('./taskDetail/TaskDetailPage')),
    ViewStoreConfirmGoods: salesRoute(24361, () => import('./ConfirmGoodsPage')),
    CompleteTasksPage: salesRoute(24362, () => import('./CompleteTasksPage')),
    ViewSkuList: salesRoute(24363, () => import('./skuWarnings/SkuTaskListPage')),
    ViewSkuFeedback: salesRoute(24364, () => import('./skuWarnings/SkuFeedbackPage')),
    ViewSkuFeedbackDetail: salesRoute(24365, () => import('./skuWarnings/SkuFeedbackDetailPage')),
    ViewGrabTask: salesRoute(24366, () => import('./activities/targetGrab/GrabPage')),
    ViewGrabTaskShare: salesRoute(24367, () => import('./activities/targetGrab/GrabSharePage')),
    ViewTaskHistoryList: salesRoute(24368, () => import('./activities/targetGrab/GrabHistoryPage')),
    ViewFoxHunt: salesRoute(24369, () => import('./activities/bonus/BonusPage')),
    ViewFoxHuntBonus: salesRoute(24370, () => import('./activities/bonus/BonusLinesPage')),
    ViewFoxHuntRule: salesRoute(24371, () => import('./activities/bonus/BonusRulesPage')),
    JobAssignEntryPage: salesRoute(24372, () => import('./distribution/JobAssignPage')),
    ViewTaskDistribute: salesRoute(24373, () => import('./distribution/DistributionPage')),
    ViewMultiSelMerchantList: salesRoute(24374, () => import('./distribution/CollectedMerchantsPage')),
    ViewBrannockTaskList: salesRoute(24375, () => import('./distribution/SalespersonTasksPage')),
    ViewAimDistribute: salesRoute(24376, () => import('./distribution/TargetPage')),
    TargetIndicatorChooserPage: salesRoute(24377, () => import('./distribution/IndicatorPage')),
  },
  operations: { ...taskOperations, ...distributionOperations, ...activityOperations },
} satisfies SalesFeature;
