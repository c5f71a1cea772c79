import { FilteredList } from '#/features/sales/blocks/merchantFilter/FilteredList';
import { FILTER_TYPES, type ListMenu } from '#/features/sales/blocks/merchantFilter/MerchantFilterBar';
import type { FilterMenuRecord } from '#/features/sales/blocks/merchantFilter/menus';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { roughPosition } from '#/shell/sales/position';
import { communityOperations, type Found, type ListQuery } from './operations';
import type { Clue, Community } from './shared/records';

const {
  getCommunityFilter,
  getClueFilter,
  communitySearch,
  searchClueRel,
  getCommunityKpClue,
  getCommunityPoiClue,
} = callsOf(communityOperations);

const pointOf = async (isAsked: boolean) => {
  const { lat, lon } = await roughPosition(isAsked);
  return { lat, lon };
};

/** A list that can be filtered and sorted. */
const filteredList = <Row>(
  search: (query: ListQuery) => Promise<Found<Row>>,
  loadMenu: () => Promise<FilterMenuRecord>,
  idOf: (row: Row) => unknown,
) =>
  new FilteredList<Row>({
    worksWithoutPosition: true,
    idOf,
    loadMenu,
    load: ({ offset, pageSize: limit, params: { block_ids, sort }, point }) =>
      search({ limit, offset, point, filter: { ...block_ids, ...sort } }),
  });

/** What stands above both kinds of lists. */
export const listMenus: readonly ListMenu[] = [
  { ...FILTER_TYPES.common_use_filter, name: '不限' },
  { ...FILTER_TYPES.sort, isConfirmed: true },
];

export const communityList = () =>
  filteredList<Community>(communitySearch, getCommunityFilter, ({ community_id }) => community_id);

const idOf = ({ kp_id, poi_id }: Clue) => `${kp_id}-${poi_id}`;

/** Places for communities, with those who could lead them. */
export const clueList = () => filteredList<Clue>(searchClueRel, getClueFilter, idOf);

/** Those that can still be submitted: new ones, and those that were refused. */
const OPEN = [0, 3];

export const openClueList = () =>
  new PagedList<Clue>({
    pageSize: 20,
    end: 'empty page',
    idOf,
    load: async ({ offset, pageSize: limit, isAsked }) => {
      const query = { limit, offset, point: await pointOf(isAsked), filter: { poi_status: OPEN } };
      return (await searchClueRel(query)).rows;
    },
  });

/** All places, or all leaders. */
export const halfClueList = (kind: 'POI' | 'KP', pageSize = 5) =>
  new PagedList<Clue>({
    pageSize,
    end: 'empty page',
    idOf,
    load: async ({ offset, pageSize: limit, isAsked }) => {
      if (kind === 'KP') return (await getCommunityKpClue({ limit, offset })).row;
      return (await getCommunityPoiClue({ limit: String(limit), offset, point: await pointOf(isAsked) })).row;
    },
  });

/** All that is found comes in one answer. */
const wholeQuery = async (isAsked: boolean) => ({ limit: 50, offset: 0, point: await pointOf(isAsked) });

export const findCommunities = async (name: string, isAsked: boolean) =>
  (await communitySearch({ ...(await wholeQuery(isAsked)), match: { name } })).rows;

export const findClues = async (poi_name: string, isAsked: boolean) =>
  (await searchClueRel({ ...(await wholeQuery(isAsked)), match: { poi_name } })).rows;
