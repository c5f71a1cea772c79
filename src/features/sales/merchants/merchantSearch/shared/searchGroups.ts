import { cardTemplate } from '#/features/sales/blocks/cardTemplate';
import { listOf } from '#/platform/functions';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { type FoundGroup, type FoundSalesperson, type SearchQuery, searchOperations } from './operations';

const {
  searchCompBySaler,
  searchCustomersByManager,
  searchPoiBySaler,
  searchSalesByManager,
  searchCompanyTmsList,
} = callsOf(searchOperations);

/** What can be searched, by the numbers that pages and links use. */
export const Group = {
  own: 0,
  places: 1,
  colleagues: 2,
  team: 3,
  salespeople: 4,
  deliveries: 5,
  public: 6,
} as const;
export type GroupNumber = (typeof Group)[keyof typeof Group];

/** Decides what a press on a merchant does. */
export type MerchantKind = 'store' | 'poi' | 'otherprivate' | 'storeForManager' | 'deliver';

export type FoundRow =
  { type: MerchantKind; record: StoreCardData } | { type: 'saler'; record: FoundSalesperson };

/** Tells what was found apart, also when others come or go above it. */
export function foundKey(row: FoundRow) {
  if (row.type === 'saler') return `saler ${row.record.bd_id}/${row.record.position_id}`;
  const { company_id, poi_id } = row.record.base_info?.assist_info ?? {};
  const id = company_id || poi_id;
  return id && `${row.type} ${id}`;
}

interface Found {
  name?: string;
  subName?: string;
  rows: FoundRow[];
}

const merchants = (type: MerchantKind, group: FoundGroup<StoreCardData> = {}): Found => ({
  name: group.name,
  subName: group.sub_name,
  rows: (group.list ?? []).map(record => ({ type, record })),
});

/** Some services answer a list of groups, or an empty record for none. */
const firstGroup = (type: MerchantKind, groups: FoundGroup<StoreCardData>[]) =>
  merchants(type, listOf(groups)[0]);

const searches: Record<GroupNumber, (query: SearchQuery) => Promise<Found>> = {
  async [Group.own](query) {
    return firstGroup('store', await searchCompBySaler({ ...query, tpl_type: cardTemplate('A') }));
  },
  async [Group.places](query) {
    return merchants('poi', await searchPoiBySaler({ ...query, tpl_type: 'C' }));
  },
  async [Group.colleagues](query) {
    return firstGroup('otherprivate', await searchCompBySaler({ ...query, comp_type: '2', tpl_type: 'D' }));
  },
  async [Group.team](query) {
    return firstGroup(
      'storeForManager',
      await searchCustomersByManager({ ...query, comp_type: '6', tpl_type: 'H' }),
    );
  },
  async [Group.salespeople](query) {
    const {
      name,
      sub_name,
      list = [],
    } = await searchSalesByManager({
      ...query,
      search_word: query.keywords,
    });
    return { name, subName: sub_name, rows: list.map(record => ({ type: 'saler', record })) };
  },
  async [Group.deliveries]({ keywords }) {
    const list = listOf(await searchCompanyTmsList({ keywords, tpl_type: 'E' }));
    return merchants('deliver', { name: '配送', sub_name: '配送', list });
  },
  async [Group.public](query) {
    if (sessionInfo.app.isManager) {
      return firstGroup(
        'storeForManager',
        await searchCustomersByManager({ ...query, comp_type: '3', tpl_type: 'G' }),
      );
    }
    return firstGroup(
      'store',
      await searchCompBySaler({ ...query, comp_type: '3', tpl_type: cardTemplate('B') }),
    );
  },
};

/** Their services answer everything at once. */
const isWhole = (group: GroupNumber) => group === Group.salespeople || group === Group.deliveries;

/** Finds merchants, or salespeople, of one group. */
export async function searchGroup(group: GroupNumber, query: SearchQuery): Promise<Found> {
  return query.offset && isWhole(group) ? { rows: [] } : searches[group](query);
}
