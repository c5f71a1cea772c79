import type { GoodsSsu, OfferedGoods } from '#/features/sales/blocks/goods/records';
import { isEmpty } from '#/platform/functions';

/** The price that a poster teases with: its last whole digit is hidden. */
export function teaserPrice({ marketingInfo }: OfferedGoods, { ssu_id, original_price = '' }: GoodsSsu) {
  const promotion = marketingInfo?.[String(ssu_id)]?.promotePrice;
  const price = String(isEmpty(promotion) ? original_price : promotion);
  return `¥${price.replace(/.(?=\.|$)/, '*')}`;
}
