import dayjs from 'dayjs';
import { caseOperations } from '#/features/sales/trade/afterSales/shared/operations';
import type { AfterSaleTask, CaseMenu, CaseRow } from '#/features/sales/trade/afterSales/shared/records';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { cashierOf } from '#dev/gateway/webPages';
import { caseStates, dueOf, refundOf, type SampleCase, taskOf } from '#dev/samples/cases';
import { companyOf } from '../../merchants/merchantDetail/shared';
import { afterSaleRows, lineOf } from '../orders/afterSales';
import { caseOf, caseOfTask, photosOf, stateOf } from './cases';

export const sampleParams = { ViewAfterSaleList: { companyId: 800100 } };

const filter: CaseMenu['filter'] = {
  nearDay: {
    type: 'flat_filter',
    label: '近30天',
    data: {
      menu: [
        { key: 7, label: '近7天' },
        { key: 30, label: '近30天', isDefault: true },
        { key: 90, label: '近90天' },
      ],
    },
  },
  searchStatus: {
    type: 'flat_filter',
    label: '全部状态',
    data: {
      menu: [
        { key: 0, label: '全部' },
        { key: 1, label: '处理中' },
        { key: 2, label: '已完成' },
      ],
    },
  },
};

const menus: CaseMenu[] = [
  { name: '退货', businessType: 2, filter },
  { name: '赔偿', businessType: 4, filter },
  { name: '换货', businessType: 5, filter },
  { name: '补货', businessType: 6, filter },
];

/** How cases are shown, by their state. */
const states: Record<number, Pick<CaseRow, 'statusStr' | 'statusColor'>> = {
  [caseStates.inReview]: { statusStr: '审核中', statusColor: '#3072F6' },
  [caseStates.toClaim]: { statusStr: '待报销', statusColor: '#FF5615' },
  [caseStates.toCollect]: { statusStr: '待收款', statusColor: '#FF5615' },
  [caseStates.cancelled]: { statusStr: '已取消', statusColor: '#333333' },
  [caseStates.rejected]: { statusStr: '报销被驳回', statusColor: '#FD615B' },
  [caseStates.done]: { statusStr: '已完成', statusColor: '#333333' },
  [caseStates.claimed]: { statusStr: '报销审核中', statusColor: '#3072F6' },
};
const over = [caseStates.cancelled, caseStates.done];

const REJECTION = '购买凭证看不清日期';
const HOUR = 3600;

function rowOf(run: SampleRun, found: SampleCase): CaseRow {
  const { return_id, company, business_type, goods, quantity, claim } = found;
  const state = stateOf(run, found);
  const format = `${quantity}${goods.unit} / ¥${(goods.price * quantity).toFixed(2)}`;
  const { name: ssuName, picture: pic } = goods;
  const isCarriedOut = business_type >= 5;
  return {
    ...states[state],
    crmStatus: state,
    reason: state === caseStates.rejected ? REJECTION : found.reason,
    businessType: business_type,
    businessTypeStr: menus.find(({ businessType }) => businessType === business_type)?.name,
    returnId: return_id,
    orderId: found.order_id,
    oiId: found.oi_id,
    companyId: company.id,
    companyName: company.name,
    applyTime: found.appliedAt,
    pic,
    ssuName,
    format,
    ...(isCarriedOut && {
      replenishTaskNo: taskOf(found),
      amount: claim && dueOf(found, claim.quantity),
      reimbursementAmount: claim?.amount.toFixed(2),
      reimbursementAmountStatusStr: state === caseStates.claimed ? '待审核' : '',
      encourageFeeAmount: 5,
      goodsLogisticsMsg: '司机已取回',
    }),
    reimbursementItem: {
      reimbursement_id: return_id,
      item: { company_id: company.id, return_id, business_type, name: ssuName, pic, format },
    },
    picAfs: photosOf(found),
    scriptRemark: found.remark,
    rApproveRejectReason: REJECTION,
    returnNum: `${quantity}${goods.unit}`,
    returnAmount: (goods.price * quantity).toFixed(2),
    compensateType: found.refundWay,
    compensateAmount: refundOf(found),
  };
}

/** A complaint about a case. */
function complaintOf(run: SampleRun, found: SampleCase, index: number): AfterSaleTask {
  const { return_id, company, goods, quantity, business_type } = found;
  const now = Math.floor(Date.now() / 1000);
  return {
    id: return_id,
    task_id: return_id,
    company_id: company.id,
    company_name: company.name,
    curr_status: over.includes(stateOf(run, found)) ? 3 : 2,
    valid_start_at: String(now - (index + 1) * HOUR),
    valid_end_at: now + (index + 2) * HOUR,
    ext: {
      apply_business_type: business_type,
      apply_business_type_name: business_type === 5 ? '换货' : '退货',
      after_sale_id: return_id,
      order_item_id: found.oi_id,
      order_id: found.order_id,
      goods_img: goods.picture,
      ssu_name: goods.name,
      apply_amount: `${quantity}${goods.unit} / ¥${(goods.price * quantity).toFixed(2)}`,
      tags: [{ name: '次日达', color: '#3072F6' }],
    },
  };
}

export default (run: SampleRun): Handlers => {
  const { companies, cases } = run;
  /** Of every other merchant about an exchange. */
  const complaints = () =>
    cases
      .filter(({ business_type, company: { id } }) => business_type === (id % 2 ? 5 : 2))
      .map((found, index) => complaintOf(run, found, index));
  return salesAnswersTo(caseOperations, {
    saleManagerTaskList: ({ curr_page, page_size }) => ({
      list: pageOf(complaints().slice(0, 26), { pageNum: curr_page, pageSize: page_size }),
    }),
    taskListForTeam: () => ({
      list: ['赵敏', '孙浩', '周婷'].map((user_name, person) => {
        const rows = complaints().slice(person * 4, person * 4 + 4);
        const done = rows.filter(({ curr_status }) => curr_status === 3);
        return {
          user_name,
          role_code: 4,
          curr_status_num_3: done.length,
          curr_status_num: rows.length,
          rows,
        };
      }),
    }),
    getAfterList: body => ({ rows: afterSaleRows(companyOf(companies, body), cases) }),
    getAfsMenu: () => menus,
    getAfsList({ page, pageSize, businessType, searchStatus, nearDay = 30 }, { sales_id }) {
      const since = dayjs().subtract(Number(nearDay), 'day');
      const rows = cases
        .filter(
          ({ company, business_type }) => company.ownerId === sales_id && business_type === businessType,
        )
        .filter(found => !searchStatus || over.includes(stateOf(run, found)) === (Number(searchStatus) === 2))
        .filter(({ appliedAt }) => since.isBefore(appliedAt))
        .sort((one, other) => other.appliedAt.localeCompare(one.appliedAt))
        .map(found => rowOf(run, found));
      return { list: pageOf(rows, { pageNum: page, pageSize }), tipsMsg: `共${rows.length}单` };
    },
    getAfsByReturnIds: ({ returnIds }) => returnIds.map(returnId => rowOf(run, caseOf(run, returnId))),
    getOiSaleInfo: ({ return_ids }) =>
      return_ids.map(return_id => ({ oiListDeail: [lineOf(caseOf(run, return_id))] })),
    cashierScanForAfs: ({ replenish_task_no = '' }) => ({ url: cashierOf(replenish_task_no) }),
    cancelRo({ replenish_task_no }) {
      caseOfTask(run, replenish_task_no).state = caseStates.cancelled;
      return {};
    },
  });
};
