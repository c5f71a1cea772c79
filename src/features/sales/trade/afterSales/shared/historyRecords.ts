import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import type { ExchangeItem } from './records';

/** Something that was asked for after a sale. Its page reads more of it than the list does. */
export interface AfterSaleEntry extends ExchangeItem {
  /** In words. */
  business_type_str?: string;
  c_t_str?: string;
  /** Who has asked for it. */
  user_role_str?: string;
  /** The same as a code; and for compensations, who has started them. */
  user_role?: Id;
  comp_from?: Id;
  status_text?: string;
  img?: string;
  receive_amount?: Figure;
  receive_price_num?: string;
}

/** What was asked for about one kind of goods in an order, or about the whole order. */
export interface AfterSaleListRow {
  /** 0: about one kind of goods. */
  isWhole?: Id;
  c_t_str?: string;
  order_id?: Id;

  // Of goods:
  name?: string;
  /** The name of the picture in the store. */
  pic?: string;
  num?: Figure;
  unit_ssu_price?: Figure;
  format?: string;
  /** The service spells it so. */
  oiListDeail?: AfterSaleEntry[];

  // Of a whole order:
  /** Addresses of its goods' pictures. */
  pics?: string[];
  compensateInfos?: AfterSaleEntry[];
  return_id?: Id;
  oi_id?: Id;
  business_type?: Id;
}

export const isWholeOrder = ({ isWhole = 0 }: AfterSaleListRow) => !same(isWhole, 0);
