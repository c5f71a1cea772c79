import { same } from '#/platform/functions';
import { roughPosition } from '#/shell/sales/position';
import { sessionInfo } from '#/shell/sales/session';
import { type ChosenMerchant, merchantOfCard } from './chooseMerchant';
import { Group, searchGroup } from './searchGroups';

const PUBLIC_POOL = 3;

/** A merchant by his id, with his distance from here: one of the user's, who may be a manager, or a free one. */
export async function findMerchant(
  companyId: number | string,
  pool?: unknown,
): Promise<ChosenMerchant | undefined> {
  const { lat = '', lon = '' } = await roughPosition();
  const own = sessionInfo.app.isManager ? Group.team : Group.own;
  const { rows } = await searchGroup(Number(pool) === PUBLIC_POOL ? Group.public : own, {
    keywords: String(companyId),
    search_field: 'search_company_id',
    point: { lat, lon },
    offset: 0,
    limit: 10,
    comp_type: 1,
  });
  return rows
    .flatMap(row => (row.type === 'saler' ? [] : merchantOfCard(row.record)))
    .find(({ company_id }) => same(company_id, companyId));
}
