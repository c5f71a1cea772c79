/*
 * Turns the cases of a merchant into the rows of his after-sale history and adds one compensation
 * for a whole order, which is made up here and is no case of the run. lineOf gives the fields of
 * the goods that history rows share with complaints and sale information.
 */
import type {
  AfterSaleEntry,
  AfterSaleListRow,
} from '#/features/sales/trade/afterSales/shared/historyRecords';
import type { SampleRun } from '#dev/gateway/sample';
import { complainedAt, type SampleCase } from '#dev/samples/cases';
import type { SampleCompany } from '#dev/samples/companies';
import { stateTextOf } from '../afterSales/cases';
import { orderOf } from './details';

/** The kinds of cases as the older services name them. */
const kinds: Record<number, [code: number, name: string]> = {
  2: [2, '退货退款'],
  4: [11, '赔偿'],
  5: [5, '换货'],
  6: [6, '补货'],
};

/** The goods of a case as their pages take them. */
export function lineOf({ return_id, company, order_id, oi_id, business_type, goods, quantity }: SampleCase) {
  // Two bags at 3.5 give the number 7 as receive_amount, but the text "2袋 / ¥7.00" as format.
  const { name, picture: img, price, unit } = goods;
  return {
    return_id,
    company_id: company.id,
    order_id,
    oi_id,
    business_type,
    name,
    img,
    pic: img,
    price_unit: unit,
    receive_price_num: `${quantity}${unit}`,
    receive_amount: price * quantity,
    format: `${quantity}${unit} / ¥${(price * quantity).toFixed(2)}`,
  };
}

function rowOf(run: SampleRun, found: SampleCase): AfterSaleListRow {
  const { name, picture: pic, unit: format, price: unit_ssu_price } = found.goods;
  const { order_id, appliedAt: c_t_str, quantity: num, applicant } = found;
  // A business type without an entry in kinds would throw here, so a new type needs one there.
  const [business_type, business_type_str] = kinds[found.business_type];
  // The code has to follow the spread to replace the case's own: a compensation goes in as 4 and
  // comes out as 11.
  const entry: AfterSaleEntry = {
    ...lineOf(found),
    business_type,
    business_type_str,
    c_t_str,
    user_role: applicant ? 4 : 1,
    user_role_str: applicant ? '销售' : '商户',
    comp_from: 3,
    status_text: stateTextOf(run, found),
  };
  return { isWhole: 0, c_t_str, order_id, name, pic, num, unit_ssu_price, format, oiListDeail: [entry] };
}

/** What has become of the whole orders that merchants were compensated for. */
export const ORDER_COMPENSATED = '已赔偿';

/** What was asked for after a merchant's orders, the latest first; once about a whole order. */
export function afterSaleRows(run: SampleRun, company: SampleCompany): AfterSaleListRow[] {
  // For merchant 800101 this asks for order 800101996; if he has none of that number, orderOf
  // gives his first.
  const order = orderOf(company, company.id * 1000 + 996);
  const { id: order_id, lines } = order;
  const c_t_str = complainedAt(order);
  const keys = { return_id: 12_000_000 + company.id, order_id, business_type: 12 };
  const whole = {
    ...keys,
    isWhole: 1,
    c_t_str,
    pics: lines.map(({ picture }) => picture),
    compensateInfos: [
      { ...keys, c_t_str, comp_from: 1, user_role_str: '客服', status_text: ORDER_COMPENSATED },
    ],
  };
  // Merchants are compared as objects, so the caller has to pass the one that the cases refer to.
  // Rows without a time sort last.
  return [
    ...run.cases.filter(found => found.company === company).map(found => rowOf(run, found)),
    whole,
  ].sort((one, other) => (other.c_t_str ?? '').localeCompare(one.c_t_str ?? ''));
}
