import { blocksFeature } from '#/features/sales/blocks/feature';
import { communityFeature } from '#/features/sales/community/communities/feature';
import { customersFeature } from '#/features/sales/community/customers/feature';
import { bbaContestFeature } from '#/features/sales/competitions/bbaContest/feature';
import { challengesFeature } from '#/features/sales/competitions/challenges/feature';
import { leaderboardFeature } from '#/features/sales/competitions/leaderboard/feature';
import { leagueFeature } from '#/features/sales/competitions/league/feature';
import { personalPkFeature } from '#/features/sales/competitions/personalPk/feature';
import { seasonLeagueFeature } from '#/features/sales/competitions/seasonLeague/feature';
import { storiesFeature } from '#/features/sales/competitions/stories/feature';
import { leagueTeamsFeature } from '#/features/sales/competitions/teams/feature';
import { districtAnalysisFeature } from '#/features/sales/district/districtAnalysis/feature';
import { districtHomeFeature } from '#/features/sales/district/districtHome/feature';
import { workbenchFeature } from '#/features/sales/district/workbench/feature';
import { assessmentFeature } from '#/features/sales/earnings/assessment/feature';
import { bankCardsFeature } from '#/features/sales/earnings/bankCards/feature';
import { commissionFeature } from '#/features/sales/earnings/commission/feature';
import { growthFeature } from '#/features/sales/earnings/growth/feature';
import { incomeFeature } from '#/features/sales/earnings/income/feature';
import { pointsFeature } from '#/features/sales/earnings/points/feature';
import { absenceFeature } from '#/features/sales/fieldWork/absence/feature';
import { tasksFeature } from '#/features/sales/fieldWork/tasks/feature';
import { tipOffFeature } from '#/features/sales/fieldWork/tipOff/feature';
import { visitsFeature } from '#/features/sales/fieldWork/visits/feature';
import { areaPricesFeature } from '#/features/sales/goods/areaPrices/feature';
import { competitorsFeature } from '#/features/sales/goods/competitors/feature';
import { goodsFeedbackFeature } from '#/features/sales/goods/goodsFeedback/feature';
import { goodsPosterFeature } from '#/features/sales/goods/goodsPoster/feature';
import { goodsRecommendFeature } from '#/features/sales/goods/goodsRecommend/feature';
import { goodsSourcingFeature } from '#/features/sales/goods/goodsSourcing/feature';
import { priceAdjustFeature } from '#/features/sales/goods/priceAdjust/feature';
import { similarGoodsFeature } from '#/features/sales/goods/similarGoods/feature';
import { activitiesFeature } from '#/features/sales/marketing/activities/feature';
import { couponsFeature } from '#/features/sales/marketing/coupons/feature';
import { feesFeature } from '#/features/sales/marketing/fees/feature';
import { invitationFeature } from '#/features/sales/marketing/invitation/feature';
import { qrCodeFeature } from '#/features/sales/marketing/qrCode/feature';
import { venueFeature } from '#/features/sales/marketing/venue/feature';
import { businessStatusFeature } from '#/features/sales/merchants/businessStatus/feature';
import { cluesFeature } from '#/features/sales/merchants/clues/feature';
import { merchantDetailFeature } from '#/features/sales/merchants/merchantDetail/feature';
import { merchantListFeature } from '#/features/sales/merchants/merchantList/feature';
import { merchantPoolsFeature } from '#/features/sales/merchants/merchantPools/feature';
import { merchantSearchFeature } from '#/features/sales/merchants/merchantSearch/feature';
import { riskAppealFeature } from '#/features/sales/merchants/riskAppeal/feature';
import { storeInfoFeature } from '#/features/sales/merchants/storeInfo/feature';
import { storeReviewFeature } from '#/features/sales/merchants/storeReview/feature';
import { tradingTrendsFeature } from '#/features/sales/merchants/tradingTrends/feature';
import { cameraFeature } from '#/features/sales/pickers/camera/feature';
import { periodPickerFeature } from '#/features/sales/pickers/periodPicker/feature';
import { placePickerFeature } from '#/features/sales/pickers/placePicker/feature';
import { webPagesFeature } from '#/features/sales/pickers/webPages/feature';
import { homeFeature } from '#/features/sales/start/home/feature';
import { knowledgeFeature } from '#/features/sales/start/knowledge/feature';
import { signInFeature } from '#/features/sales/start/login/feature';
import { messagesFeature } from '#/features/sales/start/messages/feature';
import { mineFeature } from '#/features/sales/start/mine/feature';
import { pageFeedbackFeature } from '#/features/sales/start/pageFeedback/feature';
import { startAdvertisementFeature } from '#/features/sales/start/startAdvertisement/feature';
import { toolsFeature } from '#/features/sales/start/tools/feature';
import { auditsFeature } from '#/features/sales/teams/audits/feature';
import { salesFiguresFeature } from '#/features/sales/teams/salesFigures/feature';
import { salespeopleFeature } from '#/features/sales/teams/salespeople/feature';
import { teamFeature } from '#/features/sales/teams/team/feature';
import { violationsFeature } from '#/features/sales/teams/violations/feature';
import { afterSalesFeature } from '#/features/sales/trade/afterSales/feature';
import { ordersFeature } from '#/features/sales/trade/orders/feature';
import { replenishRecordsFeature } from '#/features/sales/trade/replenishRecords/feature';
import { shoppingCartFeature } from '#/features/sales/trade/shoppingCart/feature';
import type { PageParams } from '#/platform/navigation';
import type { RoutesOf } from '#/shell/common/lazyPage';
import type { TabRoute } from '#/shell/sales/appComponent';
import type { SalesFeature } from '#/shell/sales/feature';
import { operationTable } from '#/shell/sales/operation';
import { homeTabs } from './HomeTabs';
import { shellFeature } from './shellFeature';

const all = [
  shellFeature,
  blocksFeature,
  merchantListFeature,
  merchantSearchFeature,
  merchantPoolsFeature,
  merchantDetailFeature,
  salespeopleFeature,
  salesFiguresFeature,
  signInFeature,
  periodPickerFeature,
  placePickerFeature,
  cameraFeature,
  webPagesFeature,
  startAdvertisementFeature,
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
  bankCardsFeature,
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
  leagueFeature,
  seasonLeagueFeature,
  bbaContestFeature,
  leagueTeamsFeature,
  challengesFeature,
  storiesFeature,
  storeReviewFeature,
  storeInfoFeature,
  tradingTrendsFeature,
  afterSalesFeature,
  replenishRecordsFeature,
  couponsFeature,
  districtHomeFeature,
  districtAnalysisFeature,
  teamFeature,
  communityFeature,
  customersFeature,
  feesFeature,
  venueFeature,
  activitiesFeature,
  knowledgeFeature,
  violationsFeature,
  mineFeature,
  workbenchFeature,
];

/** The names that pages open each other by. */
type Routes = RoutesOf<(typeof all)[number]['routes']> & Record<TabRoute, PageParams>;
declare module '#/shell/sales/routeNames' {
  interface KnownRoutes extends Routes {}
}

export const features: SalesFeature[] = all;

const pages: SalesFeature['routes'] = Object.assign({}, ...features.map(({ routes }) => routes));

/** Every page of the sales apps, by its route name. */
export const salesRoutes = { ...pages, ...homeTabs(pages) };
export const salesOperations = operationTable(features.map(({ operations }) => operations));

const pageIds = [
  ...Object.entries(pages).map(([name, { pageId }]) => [name, pageId] as const),
  ...features.flatMap(({ otherPages = {} }) => Object.entries(otherPages)),
];

/** What views and clicks are reported with, by page names in lower case. */
export const salesPageIds = Object.fromEntries(
  pageIds.map(([name, pageId]) => [name.toLowerCase(), { pageId, url: name }]),
);
