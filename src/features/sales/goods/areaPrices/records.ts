import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import type { GoodCardData } from '#/ui/common/cards/Good/Good';

/** A part of a city in which goods have the same prices. Requests take all that the service tells of it. */
export interface SaleArea {
  area_id?: Id;
  city_id?: Id;
  area_name?: string;
}

/** A sale unit, as its card shows it and with its price in an area. */
export interface AreaGoods extends GoodCardData {
  sku_id?: Id;
  ssu_id?: Id;
  /** What its price is for, how many of them it holds, and how that is written. */
  ssu_unitname?: string;
  ssu_fp?: Figure;
  ssu_format?: string;
  original_price?: Figure;
  price_upper_limit?: Figure;
}

/** Asks for another price in an area. Times are in seconds. */
export interface AreaRequest extends AreaGoods {
  id?: Id;
  /** 1 higher, 2 lower. */
  adjust_type?: Id;
  apply_price?: Figure;
  /** Names of photos, perhaps as JSON text. */
  img_urls?: string[] | string;
  /** Only of a request that was refused. */
  refuse_reason?: { label?: string };
  c_t?: number;
  adjust_start_time?: Figure;
  adjust_end_time?: Figure;
  area_name?: string;
  /** How many merchants the price holds for. */
  area_company_count?: Figure;
  /** How many prices were changed this month. */
  areaAdjustPriceCount?: Figure;
}

export interface Entry<Row> {
  main?: Row;
}
