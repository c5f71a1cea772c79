import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';
import type { SaleUnit } from '#/ui/sales/cards/SalesOrder/goodsLine';

/** An order in the merchant's list of orders. */
export interface OrderSummary {
  order_id?: Id;
  company_id?: Id;
  order_date?: string;
  order_amount?: Id;
  orderDetail?: {
    order_item?: { sku_name?: string; item_pic?: string; ssu?: SaleUnit[] }[];
    /** 1: the price was guaranteed before. */
    is_lock_goods?: Flag;
    status?: string;
    crm_order_status?: { show_name?: string; font_color?: string };
    order_count?: number;
  };
}

/** What the merchant bought of a category in a period, as the service tells it. */
export interface CategoryAmount {
  class1_name?: string;
  /** Texts with commas between the thousands. */
  value?: string;
  diff_amount?: string;
  amount_rate?: number;
}

/** The same, ready to be drawn. */
export interface CategoryShareRecord extends CategoryAmount {
  /** In percent of all that he bought. */
  class_ratio: number;
  /** 1 rising, -1 falling. */
  range: number;
  current_amount_format: string;
  change: string;
}

/** Reads a figure with commas between its thousands; nothing counts as 0. */
export const numberOf = (text: Figure | undefined) => Number(String(text).replaceAll(',', '')) || 0;

export function categoryShare(row: CategoryAmount): CategoryShareRecord {
  const { value = '0', diff_amount, amount_rate = 0 } = row;
  const difference = numberOf(diff_amount);
  const before = numberOf(value) - difference;
  const change = before ? Math.abs((difference / before) * 100) : 0;
  return {
    class_ratio: Math.abs(amount_rate),
    range: Math.sign(amount_rate),
    current_amount_format: `￥${value}`,
    change: `${Number(change.toFixed(2))}%`,
    ...row,
  };
}
