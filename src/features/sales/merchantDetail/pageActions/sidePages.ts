import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import type { MerchantPage } from './MerchantPage';
import { pageActionOperations } from './operations';

const { getCommodityHistory } = callsOf(pageActionOperations);

/** Opens the merchant's service steward, or the search for one. */
export function openSteward({ merchant, open }: MerchantPage) {
  const [driverNum] = merchant.stewards;
  if (driverNum) open('ViewRiderAssign', { driverNum });
  else open('ViewSearchDriver');
}

/** Opens the goods that were asked for in the merchant's name, or the form for the first ones. */
export async function openGoodsDemands({ merchant, open }: MerchantPage, from: string) {
  const { items = [] } = await getCommodityHistory({
    claimer_id: merchant.companyId,
    creater_id: sessionInfo.app.sales_id,
    page_size: 10,
    current_page: 1,
  });
  const name = items.length > 0 ? 'DemandCommodityList' : 'DemandCommodityNew';
  open(name, { from, comp_type: merchant.isPrivate ? 1 : 3 });
}
