import { sessionInfo } from '../session';

type Id = string | number | undefined;

/** What a manager may ask for as if he were the salesperson he looks at. */
const mockIdOperations = new Set([
  'allTaskList',
  'getOrderDetail',
  'getCompanyList',
  'searchCompBySaler',
  'getHistoryOrderList',
  'getCompanyAct',
  'getAccompanyManager',
  'getBdPerformance',
  'getBdPerformanceForManager',
  'getCompanyRoute',
  'getCertifyHistory',
  'saveCompanyState',
  'saveApply',
  'getDispatchRoute',
  'getCompanyTmsList',
  'searchCompanyTmsList',
  'getOrderPath',
  'getStoreHistory',
  'getSaleRecordList',
  'getRecharge',
  'getCompanyCoupon',
  'getCompanyDetail',
  'getRecordList',
  'getListByCompanyId',
  'getAccompRecordById',
  'getByVisitId',
  'goodsReturnSubmit',
  'goodsReturnInfo',
  'goodsReturnHistory',
  'getTaksMenu',
  'getFilterMenuBySeaType',
  'getCorpList',
  'getCorpDetail',
  'getUserConfig',
  'getVipMenun',
  'getLevelMenu',
  'getTaskListByGroup',
  'getCommissionByBd',
  'getCompanyListNew',
  'getFilterListNew',
  'getCompanyDetailNew',
  'getTodayVisitMap',
  'assignTaskToBd',
  'storeConfig',
  'storeInfo',
  'pageFeedback',
  'queryCompanyCouponList',
  'getClassPie',
  'checkApply',
  'getTaskList',
  'getTaskCount',
  'getCustomerQuotaById',
]);

/** One entry for each open page that shows a salesperson's data to his manager; the newest counts. */
let looksAt: { salesId: Id; positionId: Id }[] = [];

/**
 * A manager's page that shows one salesperson's data says so while it is open: it calls the returned function when it
 * closes. Nobody else can ask in another's name.
 */
export function updateMockBdIdIfNeeded(salesId: Id, positionId: Id) {
  if (!sessionInfo.app.isManager) return () => {};
  const entry = { salesId, positionId };
  looksAt.push(entry);
  return () => {
    looksAt = looksAt.filter(held => held !== entry);
  };
}

/** The manager is back at his own work. */
export function clearMockBdIds() {
  looksAt = [];
}

export function mockFields(operation: string) {
  const { salesId, positionId } = looksAt.at(-1) ?? {};
  if (!mockIdOperations.has(operation) || !salesId || !positionId) return {};
  return { mock_bd_id: salesId, mock_position_id: positionId };
}
