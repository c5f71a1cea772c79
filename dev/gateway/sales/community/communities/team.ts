import type { OrganisationNode } from '#/features/sales/community/communities/association/records';
import type { Member, MemberQuery } from '#/features/sales/community/communities/manager/records';
import { communitiesOf, communityWork } from '#dev/samples/communities';
import { periodOf } from '#dev/samples/dates';
import { organisationsBelow, pathTo } from '#dev/samples/organisations';
import { nameFields, type Seller, sellersIn } from '#dev/samples/sellers';

/** What lists can be sorted by. */
export const figures = ['all_money', 'day_live', 'community_avg'] as const;

const average = (sum: number, count: number) => (count ? Number((sum / count).toFixed(2)) : 0);

/** What salespeople have sold together: of one, of a team, and of the whole city. */
export function soldBy(sellers: readonly Seller[], dateType: unknown) {
  const { amount, active } = communityWork(communitiesOf(sellers), ...periodOf(dateType));
  return { all_money: amount, day_live: active.length, community_avg: average(amount, active.length) };
}

/** All that a salesperson is told of himself. Only communities count that have ordered at least so much. */
export function ownFigures(sellers: readonly Seller[], dateType: unknown, least: number) {
  const own = communitiesOf(sellers);
  const work = communityWork(own, ...periodOf(dateType), least);
  const { amount, active, users, profit } = work;
  return {
    community_cnt: own.length,
    amount: amount.toFixed(2),
    community_purchase_count: active.length,
    community_amount_avg: average(amount, active.length),
    community_amount_avg_desc: '下单额除以下单社群数',
    community_new: work.opened.length,
    community_new_desc: '所选时间内开通的社群',
    user_new: work.newUsers,
    user_new_desc: '第一次下单的用户',
    user_cnt: users,
    user_amount_avg: average(amount, users),
    community_sku_avg: average(work.kinds, active.length),
    gross_profit_margin: profit.toFixed(2),
    gross_profit_margin_rate: `${average(100 * profit, amount)}%`,
  };
}

const memberOf = (seller: Seller, dateType: unknown): Member => ({
  ...nameFields(seller),
  org_id: seller.org_id,
  org_name: seller.org_name,
  ...soldBy([seller], dateType),
});

const inOrder = (rows: Member[], { key, value }: MemberQuery['filter']) => {
  const measure = (row: Member) => Number(row[key as (typeof figures)[number]]);
  const sign = Number(value) === 1 ? 1 : -1;
  return rows.toSorted((one, other) => sign * (measure(one) - measure(other)));
};

export const members = (sellers: readonly Seller[], { date_type, filter }: MemberQuery) =>
  inOrder(
    sellers.map(seller => memberOf(seller, date_type)),
    filter,
  );

/** The organisations below one; at the end of the tree there is only itself. */
export function groupsIn({ org_id, date_type, filter }: MemberQuery) {
  const below = organisationsBelow(Number(org_id));
  const shown = below.length ? below : pathTo(Number(org_id)).slice(-1);
  const rows = shown.map(({ org_id, org_name }) => {
    const team = sellersIn(org_id);
    return { org_id, org_name, bd_count: team.length, ...soldBy(team, date_type) };
  });
  return inOrder(rows, filter);
}

/** The organisations below one, with all below them. */
export const treeBelow = (id: number): OrganisationNode[] =>
  organisationsBelow(id).map(({ org_id, org_name }) => ({
    id: org_id,
    element_name: org_name,
    children: treeBelow(org_id),
  }));
