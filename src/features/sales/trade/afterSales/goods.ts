import { imageURL, resizeImageUrl } from '#/platform/images';
import { money } from '#/platform/numbers';
import type { GoodsLine } from '#/ui/sales/cards/SalesOrder/goodsLine';
import type { AfterSaleApplyItem } from './records';
import type { ExchangeItem } from './shared/records';

const PICTURE_SIZE = 50;

/** The goods of an application as their card shows them. */
export function goodsOf(item: AfterSaleApplyItem): GoodsLine {
  const { real_goods_num = '', price_unit = '', real_goods_amount = 0 } = item;
  const { name, pic, format } = item.name
    ? item
    : {
        name: item.sku_name,
        pic: item.item_pic && imageURL(item.item_pic),
        format: `${real_goods_num}${price_unit} / ¥${money(real_goods_amount)}`,
      };
  return { name, format, tags: item.tags, pic: pic && resizeImageUrl(pic, PICTURE_SIZE, PICTURE_SIZE) };
}

/** Tells apart what is typed about the goods of an order and about a case. */
export const subjectOf = ({ return_id, company_id, order_id, oi_id }: ExchangeItem) =>
  return_id ? `case ${return_id}` : `goods ${company_id}/${order_id}/${oi_id}`;
