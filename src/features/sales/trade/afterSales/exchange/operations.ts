import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { CaseKeys } from '../shared/records';
import type { Bill, ExchangeCase } from './records';

/** How an exchange or a replenishment is carried out. */
export interface ExchangeTask {
  /** Missing until the task has been made of the application. */
  replenish_task_no?: string;
  replenish_order_no?: string;
  replenish_order_item_id?: Id;
  return_id?: Id;
  amount_total?: Figure;
  /** 1: the merchant pays a difference in the app. */
  receipt_flag?: Id;
}

/** What the quantity that was carried out costs the merchant. */
export interface AmountDue {
  amount?: Figure;
  /** 1: he pays a difference; 0: there is none; -1: he gets one back. */
  amount_status?: Id;
  /** 0: it can't be worked out any more; `msg` tells why. */
  code?: Id;
  msg?: string;
}

interface ExchangeApplication {
  company_id?: Id;
  order_id?: Id;
  business_type?: Id;
  order_item_id?: Id;
  resend_type: Id;
  refund_payment_type: Id;
  take_type: Id;
  items: {
    order_item_id?: Id;
    apply_num: string;
    apply_reason?: Id;
    company_remark: string;
    pics: string[];
  }[];
}

/** Goods that a salesperson has bought, and what he wants back for them. */
interface Purchase {
  replenish_task_no?: string;
  replenish_order_no?: string;
  replenish_order_item_id?: Id;
  company_id?: Id;
  purchase_weight: string;
  reimbursement_amount: string;
  /** Who has bought them: 1 he himself, 3 somebody else. */
  ro_source_type: Id;
}

interface ReimbursementClaim extends Purchase {
  business_type?: Id;
  pic_crm: string[];
  /** What the merchant owes. */
  amount?: Figure;
  amount_status?: Id;
}

interface ChangedClaim {
  reimbursement_id: Id;
  return_id?: Id;
  company_id?: Id;
  apply_reason: string;
  apply_reason_key2: Id;
  script_remark: string;
  pic_afs: string[];
}

/** The indicator would take the keyboard away from the next field. */
const whileTyping = { loading: false };

export const exchangeOperations = {
  afsCreate: operation<{ return_id?: Id }, ExchangeApplication>({ once: ['order_id', 'order_item_id'] }),
  /** Whether the old goods have to be picked up, and what that means. */
  exchangeGoodsIfPick: operation<
    { take_delivery?: boolean; take_delivery_memo?: string },
    { supply_num: string; order_item_id?: Id; order_id?: Id; company_id?: Id }
  >(whileTyping),

  getDriverBankInfo: operation<{ bank_info?: string }, { company_id?: Id }>({ loading: false }),
  getRepInfoCrmByReturnId: operation<ExchangeTask, { company_id?: Id; return_id?: Id }>(),
  getShouldPayAmount: operation<
    AmountDue,
    { replenish_task_no?: string; purchase_weight: string; company_id?: Id }
  >(whileTyping),
  /** `reply_code` 1: the amount is not too high. */
  checkPremiumStrategy: operation<{ reply_code?: Id; reply_desc?: string }, Purchase>(),
  finishCommit: operation<unknown, ReimbursementClaim>({
    once: ['replenish_task_no', 'replenish_order_item_id'],
  }),

  goodsReturnInfoNew: operation<ExchangeCase, CaseKeys>(),
  /** Who may be given a complaint of a merchant, by his position. */
  distributableBdList: operation<{ value: Id; label: string }[], { company_id?: Id }>(),
  taskDispatch: operation<unknown, { task_id?: Id; bd_position_id: Id }>({ once: ['task_id'] }),

  reimbursementDetail: operation<Bill, { task_id: Id; company_id: Id }>(),
  /** Sends a rejected claim again. */
  reSubmitReimbursementOrder: operation<unknown, ChangedClaim>({ once: ['reimbursement_id'] }),
};
