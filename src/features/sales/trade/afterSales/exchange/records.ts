import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** How an exchange or a replenishment stands. */
export interface ExchangeCase {
  return?: {
    id?: Id;
    /** How it stands, and what that means. */
    status_text?: string;
    status_msg?: string;
    apply_time_str?: string;
    applicant_name?: string;
    /** Who has taken it on. */
    approver_name?: string;
    company_phone?: string;
    /** 1: the old goods are picked up. */
    take_type?: Id;
    payment_type_str?: string;
    /** How the goods come to the merchant. */
    combine_resend_type?: Id;
  };
  items?: {
    img?: string;
    unit_price?: Figure;
    format?: string;
    num?: Figure;
    apply_reason?: string;
    apply_num?: Figure;
    company_remark?: string;
  }[];
  /** How it is carried out. Missing until somebody is to do it. */
  replenish_info?: {
    /** 0: nobody is to do it yet; 3 and 10: somebody is; 5: the goods have come; 1 and -1: nothing has been claimed yet. */
    status?: Id;
    /** What is left of the payment once the goods have come. */
    pay_status?: Id;
    /** 1: whoever has taken it on carries it out; 3: somebody else. */
    ro_source_type?: Id;
    /** What the merchant owes; below 0 what he gets back. */
    amount?: Figure;
    /** 1: there is an amount to collect. */
    receipt_flag?: Id;
    amount_total?: Figure;
  };
  resend?: {
    /** In seconds. */
    order_create_time?: Figure;
    items?: { receive_num?: Figure }[];
  };
}

/** What a salesperson gets back for an exchange or a replenishment. */
export interface Bill {
  task_info?: {
    ext?: {
      reimbursementId?: Id;
      /** 1: to be approved; 2: paid; 3: rejected. */
      reimbursementApproveStatus?: Id;
      totol_price?: Figure;
      applyReason?: string;
      rejectReason?: string;
      scriptRemark?: string;
      /** Addresses, or only one. */
      picAfs?: string | string[];
      uT_timeformat?: string;
    };
  };
  return?: { id?: Id; order_id?: Id; business_type?: Id; company_name?: string };
  items?: {
    name?: string;
    img?: string;
    order_item_id?: Id;
    unit_price?: Figure;
    format?: string;
    num?: Figure;
  }[];
  bank_info?: string;
}
