import { isEmpty } from '#/platform/functions';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { type Figure, handleFloat } from '#/platform/numbers';
import { GoodItems } from '#/ui/sales/cards/SalesOrder/GoodItems';
import type { OrderLine, ReplenishOrderInfo } from '../shared/records';
import { yuan } from './OrderFacts';
import { showReplenishInfo } from './replenishInfoPopup';

const PICTURE_SIZE = 50;

/** The line as its card draws it. What the service has put into words itself stays. */
function goodsOf(line: OrderLine) {
  const quantity = (count?: Figure, amount?: Figure) =>
    `${handleFloat(count)}${line.price_unit ?? ''}/${yuan(amount)}`;
  return {
    ...line,
    name: line.name ?? line.sku_name,
    pic: line.pic ?? resizeImageUrl(imageURL(line.item_pic), PICTURE_SIZE, PICTURE_SIZE),
    reserve_format: line.reserve_format ?? quantity(line.sku_total_num, line.sku_total),
    format: line.format ?? quantity(line.real_goods_num, line.real_goods_amount),
    markWarning: line.markWarning ?? line.quality_problem_label,
  };
}

/** What was ordered, and what of it has come. */
export const OrderGoods = ({ lines = [] }: { lines?: readonly OrderLine[] }) =>
  lines.map((line, index) => (
    <GoodItems
      // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place in the order
      key={index}
      item={goodsOf(line)}
      showImg
      showReserve
      showAfs={false}
      showQualityWarning={!isEmpty(line.quality_problem_label)}
      showBottomLine={index < lines.length - 1}
      onPress={(_, info) => showReplenishInfo(info as ReplenishOrderInfo)}
    />
  ));
