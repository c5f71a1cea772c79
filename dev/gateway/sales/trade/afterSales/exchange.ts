/*
 * Takes exchanges and replenishments from the application, through handing over and the purchase
 * claim, to reimbursement. The handlers share the case objects in run.cases and change them in
 * place, so each step shows in the answers that follow. A case is found either by its return
 * number or by the task number derived from it, depending on the request. Submitting a claim
 * decides whether the merchant has to pay first; a rejected claim can be sent again.
 */
import dayjs from 'dayjs';
import { exchangeOperations } from '#/features/sales/trade/afterSales/exchange/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import {
  caseStates,
  dueOf,
  LARGEST_LEFT,
  resendTypes,
  type SampleCase,
  sampleCases,
  taskOf,
} from '#dev/samples/cases';
import { sampleCompanies } from '#dev/samples/companies';
import { sellers } from '#dev/samples/sellers';
import { sellersFor } from '../../whose';
import { lineOf } from '../orders/afterSales';
import { bankOf, caseOf, caseOfTask, fileCase, photosOf, reasonOf, rejectionOf, stateOf } from './cases';

/**
 * The parameters below read the first entry without a check, so the samples must hold at least one
 * case of type 5.
 */
const exchanges = sampleCases(sampleCompanies()).filter(({ business_type }) => business_type === 5);
const item = lineOf(exchanges[0]);
/**
 * A rejected claim is preferred because it gives the bill pages a reason for the rejection to
 * show; otherwise the first exchange stands in.
 */
const rejected = lineOf(exchanges.find(({ state }) => state === caseStates.rejected) ?? exchanges[0]);

/**
 * ViewBillDetail passes the return number as task_id, which is how reimbursementDetail looks it
 * up.
 */
export const sampleParams = {
  ViewReplenishDetail: { item },
  ViewBillDetail: { task_id: rejected.return_id, company_id: rejected.company_id },
  ViewCheckBill: { item: rejected, reimbursement_id: rejected.return_id, from: 'ViewServiceList' },
};

const infoOf = ({ return_id, order_id, business_type, company }: SampleCase) => ({
  id: return_id,
  order_id,
  business_type,
  company_name: company.name,
});

/** The sample managers have cases of every other merchant to hand to somebody. */
const isToHandOver = ({ company, state }: SampleCase) => company.id % 2 === 1 && state === caseStates.toClaim;

/**
 * Handing over is tested first, so a case that afsEdit has put back to toClaim counts as open
 * there even if an earlier claim is still recorded. Status 0 means nobody has been chosen yet, 3
 * that somebody has. Without a claim the empty object adds nothing to the answer.
 */
function claimOf(found: SampleCase) {
  if (isToHandOver(found)) return { replenish_info: { status: found.executor ? 3 : 0, amount_total: 0 } };
  if (!found.claim) return {};
  const { quantity, amount, at } = found.claim;
  // Above zero, the merchant owes the difference and receipt_flag is 1; at zero or below the flag
  // is 0.
  const due = dueOf(found, quantity);
  return {
    replenish_info: {
      status: 2,
      ro_source_type: 1,
      amount: due,
      receipt_flag: Number(due > 0),
      amount_total: amount,
    },
    resend: {
      order_create_time: dayjs(at).unix(),
      items: [{ receive_num: `${quantity}${found.goods.unit}` }],
    },
  };
}

/** Under which status a bill is known. */
const billStates: Record<number, number> = { [caseStates.rejected]: 3, [caseStates.done]: 2 };

export default (run: SampleRun): Handlers =>
  salesAnswersTo(exchangeOperations, {
    afsCreate: ({ items: [line], order_item_id, ...of }, person) => {
      // The order line arrives as order_item_id but is stored as oi_id. Without the renaming the
      // case would keep NaN there, and leftOf could never count it against its line.
      const { id } = fileCase(
        run,
        { ...of, oi_id: order_item_id },
        {
          quantity: line.apply_num,
          refundWay: of.refund_payment_type,
          resendType: of.resend_type,
          reason: line.apply_reason,
          remark: line.company_remark,
          pictures: line.pics,
          applicant: person.sales_name,
        },
      );
      return { return_id: id };
    },
    // Exactly LARGEST_LEFT still needs no pick-up; the driver comes only above it.
    exchangeGoodsIfPick: ({ supply_num }) =>
      Number(supply_num) > LARGEST_LEFT
        ? { take_delivery: true, take_delivery_memo: '换货量较大，司机将上门取回原商品' }
        : { take_delivery: false },
    getDriverBankInfo: async (_, person) => ({ bank_info: await bankOf(run, person) }),
    // The task number given out here is what the claim requests send back. caseOfTask compares it
    // strictly, so it must return with the same type and value.
    getRepInfoCrmByReturnId({ return_id }) {
      const found = caseOf(run, return_id);
      return {
        return_id,
        replenish_task_no: taskOf(found),
        replenish_order_no: `BH${return_id}`,
        replenish_order_item_id: found.oi_id,
        amount_total: Number((found.quantity * found.goods.price).toFixed(2)),
        receipt_flag: 1,
      };
    },
    getShouldPayAmount({ replenish_task_no, purchase_weight }) {
      const due = dueOf(caseOfTask(run, replenish_task_no), Number(purchase_weight));
      // The amount is given without its sign, and amount_status carries the direction as 1, 0 or
      // -1. A due of -3.5 becomes "3.50" with status -1.
      return { amount: Math.abs(due).toFixed(2), amount_status: Math.sign(due) };
    },
    checkPremiumStrategy({ replenish_task_no, reimbursement_amount, purchase_weight }) {
      // The limit is ten times the price of the purchased quantity: 2 units at 1.8 allow 36, and
      // 36 itself still passes.
      const highest = Number(purchase_weight) * caseOfTask(run, replenish_task_no).goods.price * 10;
      return Number(reimbursement_amount) > highest
        ? { reply_code: 0, reply_desc: '购买金额过高，请核对后再提交' }
        : { reply_code: 1 };
    },
    finishCommit({ replenish_task_no, purchase_weight, reimbursement_amount, pic_crm }) {
      const found = caseOfTask(run, replenish_task_no);
      // Set before the state is worked out, since that step reads the quantity back from the
      // claim.
      found.claim = {
        quantity: Number(purchase_weight),
        amount: Number(reimbursement_amount),
        at: dayjs().format('YYYY-MM-DD HH:mm'),
      };
      // The photos of the purchase take the place of those sent with the application.
      found.pictures = pic_crm;
      // If the merchant owes something, the case waits in toCollect, and stateOf reports it as
      // claimed once its task number is among the paid bills. Otherwise it is claimed at once.
      found.state = dueOf(found, found.claim.quantity) > 0 ? caseStates.toCollect : caseStates.claimed;
    },
    // When no salesperson applied, the merchant's own contact is shown as applicant. The executor,
    // once chosen, goes before the applicant as approver.
    goodsReturnInfoNew({ return_id }) {
      const found = caseOf(run, return_id);
      const { company, goods: line, quantity, reason, remark } = found;
      return {
        return: {
          ...infoOf(found),
          apply_time_str: found.appliedAt,
          applicant_name: found.applicant ?? company.person,
          approver_name: found.executor?.sales_name ?? found.applicant,
          company_phone: company.phone,
          take_type: found.resendType === resendTypes.withPickUp ? 1 : 2,
          payment_type_str: found.refundWay,
          combine_resend_type: found.resendType,
        },
        items: [
          {
            img: line.picture,
            unit_price: line.price,
            format: line.unit,
            num: quantity,
            apply_reason: reason,
            apply_num: `${quantity}${line.unit}`,
            company_remark: remark,
          },
        ],
        ...claimOf(found),
      };
    },
    // Each value is a position_id, by which taskDispatch finds the chosen person again.
    distributableBdList: (body, person) =>
      sellersFor(body, person).map(({ position_id: value, sales_name: label }) => ({ value, label })),
    taskDispatch({ task_id, bd_position_id }) {
      // task_id is matched against the return number here. A position that is not among the
      // sellers leaves the case without an executor, so claimOf shows it as not handed over.
      caseOf(run, task_id).executor = sellers.find(({ position_id }) => position_id === bd_position_id);
    },
    // States without an entry in billStates are reported as 1, which includes a claim still being
    // checked. The bank details belong to the person who asks, not to the case's applicant.
    async reimbursementDetail({ task_id }, person) {
      const found = caseOf(run, task_id);
      const { goods: line, quantity, claim } = found;
      return {
        task_info: {
          ext: {
            reimbursementId: found.return_id,
            reimbursementApproveStatus: billStates[stateOf(run, found)] ?? 1,
            totol_price: `¥${(claim?.amount ?? 0).toFixed(2)}`,
            applyReason: found.reason,
            rejectReason: rejectionOf(run, found),
            scriptRemark: found.remark,
            picAfs: photosOf(found),
            uT_timeformat: found.appliedAt,
          },
        },
        return: infoOf(found),
        items: [
          {
            name: line.name,
            img: line.picture,
            order_item_id: found.oi_id,
            unit_price: line.price,
            format: line.unit,
            num: quantity,
          },
        ],
        bank_info: await bankOf(run, person),
      };
    },
    reSubmitReimbursementOrder({ return_id, script_remark, pic_afs, apply_reason_key2 }) {
      const found = caseOf(run, return_id);
      // Moving the state on also makes rejectionOf stop giving a reason. The claim's quantity and
      // amount stay as first submitted.
      Object.assign(found, {
        remark: script_remark,
        pictures: pic_afs,
        reason: reasonOf(apply_reason_key2),
        state: caseStates.claimed,
      });
    },
  });
