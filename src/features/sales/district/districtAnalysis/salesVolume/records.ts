import type { TemplateCard } from '#/features/sales/blocks/home/TemplateCards';

/** Cards that belong together: only those with the template "CardGroup" are known. */
export type CardGroup = TemplateCard<TemplateCard[]>;

type Amount = number | string;

/** A moment of a trend: a share of profit, as a fraction of 1, or an amount that was sold. */
export interface TrendPoint {
  /** As "20261224". */
  date_key?: Amount;
  operating_profit_rate?: Amount;
  sales_sum_amount?: Amount;
}

/** One trend, or this period beside the last one. */
export interface Trend {
  list?: TrendPoint[] | { this?: TrendPoint[]; last?: TrendPoint[] };
}

export interface Shares {
  list?: { nums?: Amount; field_toast?: string }[];
}
