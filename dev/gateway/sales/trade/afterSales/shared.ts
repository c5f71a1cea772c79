/*
 * Answers requests about after-sale cases out of the sample run: the menu with its filters, lists,
 * single cards, cashier links and the complaints that salespeople see to. The lists first narrow
 * run.cases to the sellers that sellersFor gives for the request and the person, then filter and
 * sort, and cut a page last. Filtering copies the array, so sorting leaves run.cases in its own
 * order. A row is put together from the stored case and from what the helpers of the neighbouring
 * module derive of it with the run. Cancelling is the one handler here that assigns to a case.
 */
import dayjs from 'dayjs';
import { caseOperations } from '#/features/sales/trade/afterSales/shared/operations';
import type { AfterSaleTask, CaseMenu, CaseRow } from '#/features/sales/trade/afterSales/shared/records';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { cashierOf } from '#dev/gateway/webPages';
import { caseStates, dueOf, refundOf, resendTypes, type SampleCase, taskOf } from '#dev/samples/cases';
import { isOwn } from '#dev/samples/performance';
import { SALES } from '#dev/samples/salespeople';
import type { Seller } from '#dev/samples/sellers';
import { companyOf } from '../../merchants/merchantDetail/shared';
import { sellersFor } from '../../whose';
import { afterSaleRows, lineOf } from '../orders/afterSales';
import { caseOf, caseOfTask, isOver, isToDo, photosOf, rejectionOf, stateOf, stateTextOf } from './cases';

export const sampleParams = { ViewAfterSaleList: { companyId: 800100 } };

/**
 * The keys are what getAfsList gets back: those of nearDay are numbers of days, and those of
 * searchStatus are 0 for no choice, 1 for open and 2 for finished cases.
 */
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

/**
 * The names come from the menus, so a business type without a menu has none and gives undefined.
 */
const kindOf = ({ business_type }: SampleCase) =>
  menus.find(({ businessType }) => businessType === business_type)?.name;

const ORANGE = '#FF5615';
const BLACK = '#333333';
/** The others are blue. */
const colors: Record<number, string | undefined> = {
  [caseStates.toClaim]: ORANGE,
  [caseStates.toCollect]: ORANGE,
  [caseStates.rejected]: '#FD615B',
  [caseStates.cancelled]: BLACK,
  [caseStates.done]: BLACK,
};

/** Whether a driver has fetched exchanged goods: he does so on the next day. */
function pickUpOf({ business_type, resendType, state, appliedAt }: SampleCase) {
  // Only exchanges that were not cancelled have goods to fetch; undefined leaves the text out for
  // the others.
  if (business_type !== 5 || state === caseStates.cancelled) return undefined;
  if (resendType !== resendTypes.withPickUp) return '不取货';
  // Days are compared, not hours: goods applied for yesterday at 23:00 count as fetched from
  // midnight on, those of this morning are still waited for.
  return dayjs(appliedAt).isBefore(dayjs(), 'day') ? '司机已取回' : '待司机取回';
}

function rowOf(run: SampleRun, found: SampleCase): CaseRow {
  const { return_id, company, business_type, goods, quantity, claim } = found;
  const state = stateOf(run, found);
  // Three boxes at 4.5 read "3箱 / ¥13.50" if the unit is 箱.
  const format = `${quantity}${goods.unit} / ¥${(goods.price * quantity).toFixed(2)}`;
  const { name: ssuName, picture: pic } = goods;
  // Exchanges (5) and replenishments (6) have a task that is carried out. For the others the
  // spread of false below adds no fields at all.
  const isCarriedOut = business_type >= 5;
  return {
    statusStr: stateTextOf(run, found),
    statusColor: colors[state] ?? '#3072F6',
    crmStatus: state,
    reason: rejectionOf(run, found) ?? found.reason,
    businessType: business_type,
    businessTypeStr: kindOf(found),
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
      goodsLogisticsMsg: pickUpOf(found),
    }),
    reimbursementItem: {
      reimbursement_id: return_id,
      item: { company_id: company.id, return_id, business_type, name: ssuName, pic, format },
    },
    picAfs: photosOf(found),
    scriptRemark: found.remark,
    rApproveRejectReason: rejectionOf(run, found),
    returnNum: `${quantity}${goods.unit}`,
    returnAmount: refundOf(found).toFixed(2),
    compensateType: found.refundWay,
    compensateAmount: refundOf(found),
  };
}

/** A complaint about a case, which is to be seen to today. A manager has done so once he has given it to somebody. */
function complaintOf(run: SampleRun, found: SampleCase, isManager: boolean): AfterSaleTask {
  // Status 2 is still to do and 3 is seen to. A case that has an executor is thus 3 in a manager's
  // list while it stays 2 in the executor's. The start is a string of seconds and the end a
  // number, which is why the sorting converts with Number.
  const { return_id, company, business_type } = found;
  const { order_id, oi_id, name, pic, format } = lineOf(found);
  return {
    id: return_id,
    task_id: return_id,
    company_id: company.id,
    company_name: company.name,
    curr_status: isToDo(run, found) && !(isManager && found.executor) ? 2 : 3,
    valid_start_at: String(dayjs(found.appliedAt).unix()),
    valid_end_at: dayjs().endOf('day').unix(),
    ext: {
      apply_business_type: business_type,
      apply_business_type_name: kindOf(found),
      after_sale_id: return_id,
      order_item_id: oi_id,
      order_id,
      goods_img: pic,
      ssu_name: name,
      apply_amount: format,
      tags: [{ name: '次日达', color: '#3072F6' }],
    },
  };
}

export default (run: SampleRun): Handlers => {
  // Goes by who owns the merchant. The complaints below go by the executor's position first and by
  // the merchant's only without one, so a case handed over moves to the list of its executor.
  const casesOf = (sellers: Seller[]) => run.cases.filter(({ company }) => isOwn(sellers)(company));
  /** Of every other merchant about an exchange, else a replenishment. Those to be seen to come first, the newest on top. */
  const complaintsOf = (sellers: Seller[], isManager = false) =>
    run.cases
      .filter(({ business_type, company: { id } }) => business_type === (id % 2 ? 5 : 6))
      .filter(({ company, executor }) =>
        sellers.some(({ position_id }) => position_id === (executor?.position_id ?? company.positionId)),
      )
      .map(found => complaintOf(run, found, isManager))
      .sort(
        (one, other) =>
          Number(one.curr_status) - Number(other.curr_status) ||
          Number(other.valid_start_at) - Number(one.valid_start_at),
      );
  return salesAnswersTo(caseOperations, {
    // Whoever does not send the role code of a salesperson is taken for a manager, also when the
    // code is missing, since NaN equals nothing.
    saleManagerTaskList: ({ curr_page, page_size, ...body }, person) => ({
      list: pageOf(complaintsOf(sellersFor(body, person), Number(body.roleCode) !== SALES), {
        pageNum: curr_page,
        pageSize: page_size,
      }),
    }),
    taskListForTeam: (body, person) => ({
      list: sellersFor(body, person).map(seller => {
        // Asked for one seller at a time and without the manager's view, so handing a case over
        // does not count as having seen to it.
        const rows = complaintsOf([seller]);
        return {
          user_name: seller.sales_name,
          role_code: seller.role_code,
          curr_status_num_3: rows.filter(({ curr_status }) => curr_status === 3).length,
          curr_status_num: rows.length,
          rows,
        };
      }),
    }),
    getAfterList: body => ({ rows: afterSaleRows(run, companyOf(run.companies, body)) }),
    getAfsMenu: () => menus,
    getAfsList({ page, pageSize, businessType, searchStatus, nearDay = 30, ...body }, person) {
      // Keeps the time of day: with 7 days at noon on the 20th, a case of the 13th at 09:00 drops
      // out and one at 15:00 stays. The default of 30 matches the menu's default entry.
      const since = dayjs().subtract(Number(nearDay), 'day');
      // A searchStatus of 0 or none skips that filter; 2 keeps the finished cases and 1 the rest.
      // The order by text is one by time only while appliedAt begins with the year and pads its
      // numbers.
      const rows = casesOf(sellersFor(body, person))
        .filter(({ business_type }) => business_type === businessType)
        .filter(found => !searchStatus || isOver(run, found) === (Number(searchStatus) === 2))
        .filter(({ appliedAt }) => since.isBefore(appliedAt))
        .sort((one, other) => other.appliedAt.localeCompare(one.appliedAt))
        .map(found => rowOf(run, found));
      // The total counts the rows before the page is cut.
      return { list: pageOf(rows, { pageNum: page, pageSize }), tipsMsg: `共${rows.length}单` };
    },
    getAfsByReturnIds: ({ returnIds }) => returnIds.map(returnId => rowOf(run, caseOf(run, returnId))),
    getOiSaleInfo: ({ return_ids }) =>
      return_ids.map(return_id => ({ oiListDeail: [lineOf(caseOf(run, return_id))] })),
    cashierScanForAfs: ({ replenish_task_no = '' }) => ({ url: cashierOf(replenish_task_no) }),
    // Assigns to the very object that caseOfTask hands out, so there is nothing to return.
    cancelRo({ replenish_task_no }) {
      caseOfTask(run, replenish_task_no).state = caseStates.cancelled;
      return {};
    },
  });
};
