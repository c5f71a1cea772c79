import type { AnyPage } from '#/shell/sales/PageBase';
import type { AfterSaleEntry, AfterSaleListRow } from '../../afterSales/shared/historyRecords';
import { unitPrice } from './AfterSaleRow';

/** The pages of cases about goods, by the kind of the case. */
const casePages = {
  2: 'ViewReturnGoodsDetail',
  3: 'ViewReturnGoodsDetail',
  5: 'ViewReplenishDetail',
  6: 'ViewReplenishDetail',
  11: 'ViewCompensateDetail',
  12: 'ViewAllOrderReturnDetail',
} as const;

interface Merchant {
  companyId: number | string;
  companyName: string;
}

/** Opens the page of a case about goods. It reads the case from what the list knows of it. */
export function openGoodsCase(
  page: AnyPage,
  merchant: Merchant,
  entry: AfterSaleEntry,
  row: AfterSaleListRow,
) {
  const route = casePages[Number(entry.business_type) as keyof typeof casePages];
  if (!route) return;
  const { companyId, companyName } = merchant;
  const item = { ...entry, company_id: companyId };
  if (route === 'ViewReplenishDetail') {
    page.goPage(route, { item: { ...item, company_name: companyName, pic: entry.img }, from: 'orderList' });
    return;
  }
  page.goPage(route, {
    companyId,
    item,
    itemDict: { name: entry.name, pic: entry.img, format: unitPrice(row) },
  });
}

/** Opens the page of a case about a whole order. */
export function openOrderCase(
  page: AnyPage,
  { companyId }: Merchant,
  entry: AfterSaleEntry,
  row: AfterSaleListRow,
) {
  const { return_id, oi_id, order_id, business_type } = row;
  page.goPage('ViewAllOrderReturnDetail', {
    item: { ...entry, company_id: companyId },
    return_id,
    oi_id,
    order_id,
    business_type,
  });
}
