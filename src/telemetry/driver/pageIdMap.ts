import type { RouteEntry } from '../tracer/state';

/** The page ids of the driver app's routes. */
const pageIds = {
  ViewTaskToday: 491,
  ViewPickUpTaskList: 4653,
  ViewPickUpList: 4654,
  ViewPickUpDetails: 4655,
  ViewMainFunction: 4597,
  ViewKnowledgeHome: 4670,
  ViewKnowledgeByCategory: 4671,
  ViewSupplierCheckGoods: 4672,
  ViewFinancePayment: 4687,
  ViewFinancialPaymentDetails: 4688,
  ViewSupplierList: 4689,
  ViewSupplierScan: 4690,
  ViewSupplierMaterilaList: 4691,
  ViewSupplierGoodsByBasket: 4692,
  ViewInspection: 4689,
  ViewInspectionScan: 4690,
  ViewInspectionGoodList: 4692,
  ViewLeaderManager: 4722,
  ViewTaskMonitorDetail: 4723,
  ViewMyWallet: 4963,
  ViewMainMine: 4569,
  ViewMainCheckContainerList: 4789,
  ViewMainCheckGoodsList: 4790,
  ViewMainNoSortGoodsList: 4791,
  ViewMainCheckSearchGoods: 4792,
  ViewMainCheckDiffList: 4793,
  ViewMainTakeGoodsList: 4794,
  ViewPunishment: 4775,
  ViewEditComplaint: 4778,
  ViewPunishmentDetails: 4777,
  ViewPunishmentRewards: 4776,
  ViewCheckScan: 4797,
  ViewCheckContainerList: 4796,
  ViewCheckGoodsList: 4798,
  ViewBranchCheckTasksList: 4816,
  ViewBranchUploadReceipt: 4817,
  ViewDriverExperience: 4827,
  ViewSecretPhone: 4842,
  ViewOperateSiteData: 4843,
  ViewMainCheckQuality: 14551,
};

/** The driver app's route table for the tracer. */
const pageIdMap: Record<string, RouteEntry> = Object.fromEntries(
  Object.entries(pageIds).map(([route, pageId]) => [route, { pageId, url: route }]),
);

export default pageIdMap;
