import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Point } from '#/shell/sales/position';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import type { TeamFigures } from '../../../blocks/salespeople/TeamFigureItem';

/** A salesperson with the figures of his day. */
export interface FoundSalesperson extends TeamFigures {
  bd_id?: Id;
  position_id?: Id;
}

/** What was found of one kind. */
export interface FoundGroup<Row> {
  name?: string;
  sub_name?: string;
  list?: Row[];
}

/** What is asked wherever something is searched. */
export interface SearchQuery {
  keywords: string;
  /** Unknown until the phone knows it. */
  point: Partial<Point>;
  limit: number;
  offset?: number;
  /** What the keyword is looked for in: "name" unless it says otherwise. */
  search_field?: string;
  comp_type?: Id;
}

/** Names the figures on the cards, too. */
interface CardQuery extends SearchQuery {
  tpl_type: string;
}

export const searchOperations = {
  searchCompBySaler: operation<FoundGroup<StoreCardData>[], CardQuery>({ asSalesperson: true }),
  searchCustomersByManager: operation<FoundGroup<StoreCardData>[], CardQuery>(),
  /** Places that are no merchants yet. */
  searchPoiBySaler: operation<FoundGroup<StoreCardData>, CardQuery>(),
  searchSalesByManager: operation<FoundGroup<FoundSalesperson>, SearchQuery & { search_word: string }>(),
  /** Merchants that get a delivery today. */
  searchCompanyTmsList: operation<StoreCardData[], Pick<CardQuery, 'keywords' | 'tpl_type'>>({
    asSalesperson: true,
  }),
};
