import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';
/** Why a merchant is reported. */
export interface ReportReasonRecord {
  value: Id;
  name?: string;
  /** 1: chosen from the start. */
  is_defaule?: Flag;
}

/** The merchant was marked as served by the competitor, or the mark was taken back. */
export interface CompeteMarkEntry {
  /** 1 marked, 0 taken back. */
  mark_flag?: Id;
  /** As "YYYY-MM-DD HH:mm:ss". */
  time?: string;
  /** Names of the reasons. */
  submit_reason?: string[];
  /** "无" when there is none. */
  remark?: string;
  op_name?: string;
}

export interface CompeteHistoryRecord {
  /** The newest first: it tells how the merchant stands. */
  history_list?: CompeteMarkEntry[];
  /** How many goods have been reported for him. */
  sku_total?: Figure;
}

/** Goods that the merchant buys from the competitor. */
export interface ReportedGoodsRecord {
  sku_id?: Id;
  sku_name?: string;
  sku_brand?: string;
  sku_img?: string;
  sku_unit?: string;
  total?: Figure;
}

export interface ReportedGoodsGroup {
  /** The day in words. */
  sku_time?: string;
  sku_item?: ReportedGoodsRecord[];
}
