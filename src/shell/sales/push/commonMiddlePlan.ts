import type { PageParams } from '#/platform/navigation';
import { callsOf } from '../feature';
import { pushOperations } from './operations';

const { afterSaleListMiddlePlan } = callsOf(pushOperations);

/** Looks up an after-sale case by the keys that messages carry, and gives what its detail pages take. */
export async function commonMiddlePlan(keys: PageParams) {
  const { rows = [] } = await afterSaleListMiddlePlan(keys);
  const { name, pic, oiListDeail = [] } = rows[0] ?? {};
  const line = oiListDeail[0] ?? {};
  const { receive_price_num = '', receive_amount = 0 } = line;
  const format = `${receive_price_num} / ¥${Number(receive_amount).toFixed(2)}`;
  return {
    isFound: rows.length > 0,
    item: { ...line, pic: line.img, reserve_format: '', format },
    itemDict: { name, pic, format },
    companyId: line.company_id,
  };
}
