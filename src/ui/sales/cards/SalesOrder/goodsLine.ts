import { isEmpty } from '#/platform/functions';
import { money } from '#/platform/numbers';
import type { TagRecord } from '#/ui/common/tags/Tag';
import { colors } from '../../../common/theme/colors';

export interface SaleUnit {
  price?: number | string;
  format?: string;
  num?: number | string;
}

export interface ReplenishInfo {
  status?: number | string;
  status_name?: string;
}

/** One kind of goods in a merchant's order. */
export interface GoodsLine {
  name?: string;
  /** The address of the picture. */
  pic?: string;
  tags?: readonly { name: string; color?: string }[];
  ssu?: readonly SaleUnit[];
  /** What was ordered, and what has come. */
  reserve_format?: string;
  format?: string;
  /** What is missing, and how it is sent after. */
  short_content?: string;
  replenish_order_info?: ReplenishInfo;
  markWarning?: string;
  /** Together these tell whether a return can be asked for or looked at. */
  is_open_after_sale?: number | string;
  is_order_receive_goods?: number | string;
  is_has_power?: number | string;
  is_has_after_sale?: number | string;
}

/** What one unit costs, and how many there are; without what the service leaves out. */
export const unitText = ({ price, format, num }: SaleUnit) =>
  [isEmpty(price) ? [] : `￥${money(price)}`, format || []].flat().join('/') +
  (isEmpty(num) ? '' : `x${num}`);

export const lineTags = ({ tags = [] }: GoodsLine): TagRecord[] =>
  tags.map(({ name, color }) => ({ name, style: { bg_color: color, font_color: colors.white } }));
