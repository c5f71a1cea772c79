import type { Id } from '#/platform/navigation';

/** 1 is yes; services send it as a number or as a text. */
type Flag = number | string;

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
    today_order_amount?: Id;
    last_30_days_pct?: Id;
    last_30_days_frequency?: Id;
    no_order_day?: Id;
  };
}

export interface DayGoodsRow {
  commodity?: { name?: string; format?: string; pic?: string };
  unit_ssu_price?: Id;
  num?: Id;
}

/** What a merchant ordered on a day. */
export interface DayGoods {
  rows?: DayGoodsRow[];
  orders_money?: Id;
  oi_num?: Id;
}

/** A day on which a merchant ordered. */
export interface DayMark {
  /** 1: he ordered enough for the day to count. */
  is_frequency_threshold?: Flag;
  /** 0: how many kinds of goods he ordered isn't shown. */
  is_display_sku_count?: Flag;
  sku_count?: Id;
}

/** By the day of the month. */
export type DayMarks = Record<string, DayMark | undefined>;
