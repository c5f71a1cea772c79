import { isEmpty } from '#/platform/functions';
import type { PosterGoods, SaleUnit } from './records';

/** The price that a poster teases with: its last whole digit is hidden. */
export function teaserPrice({ marketingInfo }: PosterGoods, { ssu_id, original_price = '' }: SaleUnit) {
  const promotion = marketingInfo?.[String(ssu_id)]?.promotePrice;
  const price = String(isEmpty(promotion) ? original_price : promotion);
  return `¥${price.replace(/.(?=\.|$)/, '*')}`;
}
