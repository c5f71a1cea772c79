import type { Id } from '#/platform/navigation';
import { numFormat } from '#/platform/numbers';
import type { GoodCardData } from '#/ui/common/cards/Good/Good';

/** A sale unit of goods whose price can be changed. */
export interface PricedUnit {
  sku_id?: Id;
  ssu_id?: Id;
  card: GoodCardData;
  /** Of its card, the lines that tell the price of now. */
  currentPrices: GoodCardData['price'];
  /** For one of what it is counted in, such as a pound. */
  price: number;
  maxPrice: number;
  unitName: string;
  /** How many of them it holds, and how that is written. */
  size: number;
  packageName: string;
  /** As the service gave it, and as pages hand it on. */
  record: object;
}

/** What is explained about a page, as the service stores it. */
export interface Rules {
  title?: string;
  descs?: string[];
}

export interface NewPrice {
  unit: PricedUnit;
  /** As it was typed. */
  price: string;
}

type Click =
  | 'openSearch'
  | 'search'
  | 'adjust'
  | 'raiseAll'
  | 'typePercent'
  | 'refusePercent'
  | 'takePercent'
  | 'focusPrice'
  | 'typePrice'
  | 'addGoods'
  | 'submitBatch'
  | 'searchToAdd'
  | 'tick'
  | 'takeTicked'
  | 'addPhoto'
  | 'submit';

/** Whose prices a page is about: a merchant's or those of a sale area. */
export interface PriceParams {
  company_id?: Id;
  skuId?: Id;
  areaInfo?: { area_id?: Id; area_name?: string };
  /** What a raise of many prices of an area begins with. */
  dataList?: readonly object[];
}

/** The prices of one merchant or of a whole sale area: where they come from, and how they are changed. */
export interface Prices {
  /** Who pays them, in words, where the user has to know it. */
  payer?: string;
  /** What their pages are opened with. */
  params: PriceParams;
  routes: {
    choice: 'ViewPriceAdjustList' | 'ViewDistPriceAdjustList';
    search: 'ViewPriceSearchList' | 'ViewDistPriceSearchList';
    request: 'ViewPriceAdjustEdit' | 'ViewDistPriceAdjustEdit';
    batch: 'ViewBatchTurnUp' | 'ViewDistBatchTurnUp';
    addition: 'ViewAddSearch' | 'ViewDistAddSearch';
  };
  /** Ids of what is reported; not all of it is for both. */
  clicks: Partial<Record<Click, number>>;
  /** What a report of a click takes with it, perhaps with what the click is about. */
  clickFields: (click: Click, about?: object) => Record<string, unknown>;
  /** Of what one request can name only once. */
  key: 'sku_id' | 'ssu_id';
  unitOf: (record: object) => PricedUnit;
  loadRules: () => Promise<Rules>;
  /** The goods to choose from, each with its units; nothing where none are offered. */
  offered: () => Promise<PricedUnit[][] | undefined>;
  search: (asked: { keywords: string; limit: number; offset: number }) => Promise<PricedUnit[][]>;
  /** What a raise of many prices begins with. */
  batch: () => Promise<PricedUnit[]>;
  /** Answers what the user is to read. */
  raise: (prices: readonly NewPrice[]) => Promise<string>;
  /** How a price is shown to merchants. */
  shownPrice: (unit: PricedUnit, price: number) => string;
}

export type PricesOf = (params: PriceParams) => Prices;
export type ReportClick = (click: Click, fields?: object) => void;

export const money = (amount: number) => `￥${numFormat(amount, 2)}`;

/** A typed price as it is sent: in cents. What is no number stays, and so does the price of now. */
export const inCents = ({ unit, price }: NewPrice) =>
  price === '' || Number.isNaN(Number(price)) || Number(price) === unit.price
    ? price
    : numFormat(Number(price), 2);
