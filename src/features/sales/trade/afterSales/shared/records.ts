import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import type { SalesFilterData } from '#/ui/sales/Filter';

interface Tag {
  name: string;
  color?: string;
}

/** The kinds of cases. Services send them as numbers or as texts. */
export const caseKinds = {
  returnGoods: 2,
  refund: 3,
  /** As the newer services name it; the older ones tell compensations for goods and for whole orders apart. */
  compensation: 4,
  exchange: 5,
  replenish: 6,
  goodsCompensation: 11,
  orderCompensation: 12,
} as const;

/** How a case stands for the salesperson while the merchant still owes a difference. */
export const TO_COLLECT = 2;

/** Who has started a compensation. */
export const compensationStarters: Record<number, string | undefined> = { 1: '客服', 2: '司机', 3: '销售' };

/** What services know a case by. */
export interface CaseKeys {
  company_id?: Id;
  return_id?: Id;
  order_id?: Id;
  /** Of the line in the order. */
  oi_id?: Id;
}

/** The goods of an exchange or a replenishment, as its pages hand them on to each other. */
export interface ExchangeItem {
  company_id?: Id;
  company_name?: string;
  order_id?: Id;
  /** Of the line in the order. */
  oi_id?: Id;
  /** Of the case, once there is one. */
  return_id?: Id;
  business_type?: Id;
  name?: string;
  /** The address of the picture. */
  pic?: string;
  /** What was ordered, and for how much. */
  format?: string;
  price_unit?: string;
  tags?: readonly Tag[];
  /** 1: the old goods are picked up. */
  getType?: Id;
  /** Of the complaint about it. */
  task_id?: Id;
}

/** A complaint that a salesperson has to see to. */
export interface AfterSaleTask {
  id?: Id;
  task_id?: Id;
  company_id?: Id;
  company_name?: string;
  /** 2: open; 3: done. */
  curr_status?: Id;
  /** Seconds as a text, or milliseconds as a number. */
  valid_start_at?: Figure;
  /** In seconds. */
  valid_end_at?: Figure;
  /** The case that the complaint is about. */
  ext?: {
    apply_business_type?: Id;
    apply_business_type_name?: string;
    after_sale_id?: Id;
    order_item_id?: Id;
    order_id?: Id;
    /** The address of the picture. */
    goods_img?: string;
    ssu_name?: string;
    /** How much of the goods, and the amount. */
    apply_amount?: string;
    tags?: readonly Tag[];
  };
}

/** The complaints that a salesperson of a team has to see to. */
export interface TeamTasks {
  user_name?: string;
  role_code?: Id;
  /** Done, and all. */
  curr_status_num_3?: Figure;
  curr_status_num?: Figure;
  rows?: AfterSaleTask[];
}

/** A case of any merchant, in the list of all cases of a salesperson. */
export interface CaseRow {
  businessType?: Id;
  businessTypeStr?: string;
  /** How it stands for the salesperson. */
  crmStatus?: Id;
  returnId?: Id;
  orderId?: Id;
  oiId?: Id;
  companyId?: Id;
  companyName?: string;
  applyTime?: string;
  pic?: string;
  ssuName?: string;
  format?: string;
  statusStr?: string;
  /** "#" and six digits. */
  statusColor?: string;
  reason?: string;

  // Of exchanges and replenishments:
  replenishTaskNo?: string;
  /** What the merchant still has to pay. */
  amount?: Figure;
  reimbursementAmount?: Figure;
  reimbursementAmountStatusStr?: string;
  encourageFeeAmount?: Figure;
  /** Whether the old goods were picked up. */
  goodsLogisticsMsg?: string;
  /** The reimbursement, where it has to be changed. */
  reimbursementItem?: { reimbursement_id?: Id; item?: object };
  /** What was claimed, and why that was rejected. */
  picAfs?: string[];
  scriptRemark?: string;
  rApproveRejectReason?: string;

  // Of returns and compensations:
  returnNum?: Figure;
  returnAmount?: Figure;
  compensateType?: string;
  compensateAmount?: Figure;
}

/** The kinds of cases that a salesperson's list has tabs for. */
export interface CaseMenu {
  name?: string;
  businessType?: Id;
  /** What the tab can be narrowed down by, for the filter bar. */
  filter?: SalesFilterData;
}
