import { requestHistory } from '#/features/sales/goods/goodsSourcing/shared/requestHistory';
import type { RouteName } from '#/shell/sales/routeNames';
import type { MerchantPage } from './MerchantPage';

/** Opens the merchant's service steward, or the search for one. */
export function openSteward({ merchant, open }: MerchantPage) {
  const [driverNum] = merchant.stewards;
  if (driverNum) open('ViewRiderAssign', { driverNum });
  else open('ViewSearchDriver');
}

/** Opens the goods that were asked for in the merchant's name, or the form for the first ones. */
export async function openGoodsDemands({ merchant, open }: MerchantPage, from: RouteName) {
  const requests = await requestHistory({ companyId: merchant.companyId });
  const name = requests.length > 0 ? 'DemandCommodityList' : 'DemandCommodityNew';
  open(name, { from, comp_type: merchant.isPrivate ? 1 : 3 });
}
