import { laidOver } from '#/platform/functions';
import { imageURL } from '#/platform/images';
import type { Id } from '#/platform/navigation';
import type { AnyPage } from '#/shell/sales/PageBase';
import type { GoodsLine } from '#/ui/sales/cards/SalesOrder/goodsLine';
import { type AfterSaleEntry, type AfterSaleListRow, isWholeOrder } from './historyRecords';
import { caseKinds, type ExchangeItem } from './records';

type Page = Pick<AnyPage, 'goPage'>;

interface Extras {
  /** The goods as the page of a compensation shows them: its service doesn't tell them. */
  itemDict?: GoodsLine;
  /** The list that the way back leads to. */
  from?: string;
}

const casePages: Record<
  number,
  | 'ViewReturnGoodsDetail'
  | 'ViewCompensateDetail'
  | 'ViewReplenishDetail'
  | 'ViewAllOrderReturnDetail'
  | undefined
> = {
  [caseKinds.returnGoods]: 'ViewReturnGoodsDetail',
  [caseKinds.refund]: 'ViewReturnGoodsDetail',
  [caseKinds.compensation]: 'ViewCompensateDetail',
  [caseKinds.goodsCompensation]: 'ViewCompensateDetail',
  [caseKinds.exchange]: 'ViewReplenishDetail',
  [caseKinds.replenish]: 'ViewReplenishDetail',
  [caseKinds.orderCompensation]: 'ViewAllOrderReturnDetail',
};

/** Opens the page that shows cases of this kind. It asks for what the list doesn't know. */
export function openCase(page: Page, item: ExchangeItem, extras?: Extras) {
  const route = casePages[Number(item.business_type)];
  if (route) page.goPage(route, { companyId: item.company_id, item, ...extras });
}

/** Opens a case out of a merchant's history. `format` tells how much of the goods it is about. */
export function openPastCase(
  page: Page,
  merchant: { company_id: Id; company_name?: string },
  { row, entry, format }: { row: AfterSaleListRow; entry: AfterSaleEntry; format: string },
) {
  const { return_id, oi_id, order_id, pic } = row;
  const goods = { name: entry.name ?? row.name, pic: entry.img || (pic && imageURL(pic)) };
  const item: ExchangeItem = {
    // Those of a whole order stand beside its entries.
    ...laidOver({ return_id, oi_id, order_id }, entry),
    ...merchant,
    ...goods,
    ...(isWholeOrder(row) && { business_type: caseKinds.orderCompensation }),
  };
  openCase(page, item, { itemDict: { ...goods, format }, from: 'orderList' });
}
