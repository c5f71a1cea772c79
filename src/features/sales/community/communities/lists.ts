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
  const { lat = '', lon = '' } = await roughPosition(isAsked);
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
  { ...FILTER_TYPES.common_use_filter, name: '不限', hasFewGroups: true },
  { ...FILTER_TYPES.sort, hasFewGroups: true },
];

export const communityList = () =>
  filteredList<Community>(communitySearch, getCommunityFilter, ({ community_id }) => community_id);

export const clueId = ({ kp_id, poi_id }: Clue) => `${kp_id}-${poi_id}`;

/** Places for communities, with those who could lead them. */
export const clueList = () => filteredList<Clue>(searchClueRel, getClueFilter, clueId);

/** Those that can still be submitted: new ones, and those that were refused. */
const OPEN = [0, 3];

export const openClueList = () =>
  new PagedList<Clue>({
    pageSize: 20,
    end: 'empty page',
    idOf: clueId,
    load: async ({ offset, pageSize: limit, isAsked }) => {
      const query = { limit, offset, point: await pointOf(isAsked), filter: { poi_status: OPEN } };
      return (await searchClueRel(query)).rows;
    },
  });

const halfClueList = (
  pageSize: number,
  search: (query: { limit: number; offset: number }, isAsked: boolean) => Promise<{ row?: Clue[] }>,
) =>
  new PagedList<Clue>({
    pageSize,
    end: 'empty page',
    idOf: clueId,
    load: async ({ offset, pageSize: limit, isAsked }) => (await search({ limit, offset }, isAsked)).row,
  });

export const leaderList = () => halfClueList(5, query => getCommunityKpClue(query));

export const placeList = () =>
  halfClueList(5, async ({ limit, offset }, isAsked) =>
    getCommunityPoiClue({ limit: String(limit), offset, point: await pointOf(isAsked) }),
  );

/** The leaders or the places of which one can be chosen for a new community. */
export const choiceList = (kind: 'POI' | 'KP') =>
  halfClueList(20, async (query, isAsked) => {
    const search = kind === 'KP' ? getCommunityKpClue : getCommunityPoiClue;
    return search({ ...query, point: await pointOf(isAsked) });
  });

/** All that is found comes in one answer. */
const wholeQuery = async (isAsked: boolean) => ({ limit: 50, offset: 0, point: await pointOf(isAsked) });

export const findCommunities = async (name: string, isAsked: boolean) =>
  (await communitySearch({ ...(await wholeQuery(isAsked)), match: { name } })).rows;

export const findClues = async (poi_name: string, isAsked: boolean) =>
  (await searchClueRel({ ...(await wholeQuery(isAsked)), match: { poi_name } })).rows;
