import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';

/** A category of goods that a salesperson can look after at a merchant's. */
export interface Need {
  id: Id;
  name: string;
}

/** How a merchant does in a category. */
export interface NeedFigures {
  /** 1: the signed-in salesperson looks after it. */
  is_owner?: Flag;
  owner_info?: { bd_name?: string };
  tips?: { tip?: string }[];
  order_describe?: {
    today_order_amount?: Figure;
    last_30_days_pct?: Figure;
    last_30_days_frequency?: Figure;
    no_order_day?: Figure;
  };
}

export interface DayGoodsRow {
  commodity?: { name?: string; format?: string; pic?: string };
  unit_ssu_price?: Figure;
  num?: Figure;
}

/** What a merchant ordered on a day. */
export interface DayGoods {
  rows?: DayGoodsRow[];
  orders_money?: Figure;
  oi_num?: Figure;
}

/** A day on which a merchant ordered. */
export interface DayMark {
  /** 1: he ordered enough for the day to count. */
  is_frequency_threshold?: Flag;
  /** 0: how many kinds of goods he ordered isn't shown. */
  is_display_sku_count?: Flag;
  sku_count?: Figure;
}

/** By the day of the month. */
export type DayMarks = Record<string, DayMark | undefined>;
