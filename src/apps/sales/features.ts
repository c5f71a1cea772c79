import { absenceFeature } from '#/features/sales/absence/feature';
import { afterSalesFeature } from '#/features/sales/afterSales/feature';
import { areaPricesFeature } from '#/features/sales/areaPrices/feature';
import { assessmentFeature } from '#/features/sales/assessment/feature';
import { auditsFeature } from '#/features/sales/audits/feature';
import { blocksFeature } from '#/features/sales/blocks/feature';
import { businessStatusFeature } from '#/features/sales/businessStatus/feature';
import { calendarFeature } from '#/features/sales/calendar/feature';
import { cameraFeature } from '#/features/sales/camera/feature';
import { cluesFeature } from '#/features/sales/clues/feature';
import { commissionFeature } from '#/features/sales/commission/feature';
import { compassFeature } from '#/features/sales/compass/feature';
import { competitorsFeature } from '#/features/sales/competitors/feature';
import { couponsFeature } from '#/features/sales/coupons/feature';
import { districtAnalysisFeature } from '#/features/sales/districtAnalysis/feature';
import { districtHomeFeature } from '#/features/sales/districtHome/feature';
import { goodsFeedbackFeature } from '#/features/sales/goodsFeedback/feature';
import { goodsPosterFeature } from '#/features/sales/goodsPoster/feature';
import { goodsRecommendFeature } from '#/features/sales/goodsRecommend/feature';
import { goodsSourcingFeature } from '#/features/sales/goodsSourcing/feature';
import { growthFeature } from '#/features/sales/growth/feature';
import { homeFeature } from '#/features/sales/home/feature';
import { incomeFeature } from '#/features/sales/income/feature';
import { invitationFeature } from '#/features/sales/invitation/feature';
import { launchFeature } from '#/features/sales/launch/feature';
import { leaderboardFeature } from '#/features/sales/leaderboard/feature';
import { merchantDetailFeature } from '#/features/sales/merchantDetail/feature';
import { merchantPoolsFeature } from '#/features/sales/merchantPools/feature';
import { merchantSearchFeature } from '#/features/sales/merchantSearch/feature';
import { merchantTabFeature } from '#/features/sales/merchantTab/feature';
import { messagesFeature } from '#/features/sales/messages/feature';
import { mineFeature } from '#/features/sales/mine/feature';
import { ordersFeature } from '#/features/sales/orders/feature';
import { pageFeedbackFeature } from '#/features/sales/pageFeedback/feature';
import { personalPkFeature } from '#/features/sales/personalPk/feature';
import { placesFeature } from '#/features/sales/places/feature';
import { pointsFeature } from '#/features/sales/points/feature';
import { priceAdjustFeature } from '#/features/sales/priceAdjust/feature';
import { qrCodeFeature } from '#/features/sales/qrCode/feature';
import { replenishRecordsFeature } from '#/features/sales/replenishRecords/feature';
import { riskAppealFeature } from '#/features/sales/riskAppeal/feature';
import { salespeopleFeature } from '#/features/sales/salespeople/feature';
import { shoppingCartFeature } from '#/features/sales/shoppingCart/feature';
import { signInFeature } from '#/features/sales/signIn/feature';
import { similarGoodsFeature } from '#/features/sales/similarGoods/feature';
import { storeInfoFeature } from '#/features/sales/storeInfo/feature';
import { storeReviewFeature } from '#/features/sales/storeReview/feature';
import { tasksFeature } from '#/features/sales/tasks/feature';
import { teamFeature } from '#/features/sales/team/feature';
import { tipOffFeature } from '#/features/sales/tipOff/feature';
import { toolsFeature } from '#/features/sales/tools/feature';
import { tradingTrendsFeature } from '#/features/sales/tradingTrends/feature';
import { visitsFeature } from '#/features/sales/visits/feature';
import { webPagesFeature } from '#/features/sales/webPages/feature';
import { workbenchFeature } from '#/features/sales/workbench/feature';
import { lazyPage } from '#/shell/common/lazyPage';
import type { TabRoute } from '#/shell/sales/appComponent';
import type { SalesFeature } from '#/shell/sales/feature';
import { homeTabs } from './HomeTabs';
import { shellFeature } from './shellFeature';
import { unbuiltRoutes } from './unbuiltRoutes';

const all = [
  shellFeature,
  blocksFeature,
  merchantTabFeature,
  merchantSearchFeature,
  merchantPoolsFeature,
  merchantDetailFeature,
  salespeopleFeature,
  compassFeature,
  signInFeature,
  calendarFeature,
  placesFeature,
  cameraFeature,
  webPagesFeature,
  launchFeature,
  cluesFeature,
  homeFeature,
  messagesFeature,
  tasksFeature,
  visitsFeature,
  toolsFeature,
  invitationFeature,
  qrCodeFeature,
  goodsPosterFeature,
  goodsRecommendFeature,
  goodsSourcingFeature,
  competitorsFeature,
  goodsFeedbackFeature,
  shoppingCartFeature,
  similarGoodsFeature,
  auditsFeature,
  pageFeedbackFeature,
  ordersFeature,
  commissionFeature,
  riskAppealFeature,
  priceAdjustFeature,
  areaPricesFeature,
  businessStatusFeature,
  pointsFeature,
  absenceFeature,
  assessmentFeature,
  incomeFeature,
  leaderboardFeature,
  growthFeature,
  tipOffFeature,
  personalPkFeature,
  storeReviewFeature,
  storeInfoFeature,
  tradingTrendsFeature,
  afterSalesFeature,
  replenishRecordsFeature,
  couponsFeature,
  districtHomeFeature,
  districtAnalysisFeature,
  teamFeature,
  mineFeature,
  workbenchFeature,
];

/** The names that pages open each other by. */
type Routes = { [Feature in (typeof all)[number] as keyof Feature['routes']]: unknown } & Record<
  (typeof unbuiltRoutes)[number] | TabRoute,
  unknown
>;
declare module '#/shell/sales/routeNames' {
  interface KnownRoutes extends Routes {}
}

export const features: SalesFeature[] = all;

function merged<Part extends keyof SalesFeature>(part: Part): SalesFeature[Part] {
  return Object.assign({}, ...features.map(feature => feature[part]));
}

const UnbuiltPage = lazyPage(() => import('./pages/UnbuiltPage'));
const pages: SalesFeature['routes'] = {
  ...Object.fromEntries(unbuiltRoutes.map(name => [name, UnbuiltPage])),
  ...merged('routes'),
};

/** Every page of the sales apps, by its route name. */
export const salesRoutes = { ...pages, ...homeTabs(pages) };
/** What pages can ask for by name. */
export const salesStores = merged('stores');
export const salesActions = merged('actions');
export const salesOperations = merged('operations');
