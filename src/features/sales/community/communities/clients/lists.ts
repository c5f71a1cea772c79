import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { roughPosition } from '#/shell/sales/position';
import type { ChosenOptions, OptionGroup } from '#/ui/sales/filterPanel/types';
import { communityOperations } from '../operations';
import type { Clue, ClueKind, Community } from '../shared/records';

const { communitySearch, searchClueRel, getCommunityKpClue, getCommunityPoiClue } =
  callsOf(communityOperations);

/** The chosen values of each group of a filter. */
export type ListFilter = Record<string, unknown[]>;

/** The first option of a group stands for all, which isn't told. */
export const filterOf = (groups: readonly OptionGroup[], chosen: ChosenOptions): ListFilter =>
  Object.fromEntries(
    groups
      .map(({ key, menu = [] }) => [
        key,
        (chosen[key] ?? []).filter(place => place > 0).map(place => menu[place]?.value),
      ])
      .filter(([, values]) => values.length > 0),
  );

export const pointOf = async (isAsked: boolean) => {
  const { lat, lon } = await roughPosition(isAsked);
  return { lat, lon };
};

const pageOf = <Row>({ rows, total }: { rows?: Row[]; total?: number }) => ({ rows, total });

export const communityList = () =>
  new PagedList<Community, ListFilter>({
    idOf: ({ community_id }) => community_id,
    load: async ({ offset, pageSize: limit, isAsked }, filter) =>
      pageOf(await communitySearch({ limit, offset, filter, point: await pointOf(isAsked) })),
  });

/** All that is found comes in one answer. */
export const MOST_FOUND = 50;

export async function findCommunities(name: string, isAsked: boolean) {
  const point = await pointOf(isAsked);
  return (await communitySearch({ limit: MOST_FOUND, offset: 0, point, match: { name } })).rows;
}

interface ClueQuery {
  kind: ClueKind;
  filter: ListFilter;
}

/** The services for leaders and for places give five at a time. */
const FEW = 5;

export const clueList = () =>
  new PagedList<Clue, ClueQuery>({
    pageSize: FEW,
    end: 'empty page',
    idOf: ({ kp_id, poi_id }) => `${kp_id}-${poi_id}`,
    load: async ({ offset, pageSize: limit, isAsked }, { kind, filter }) => {
      if (kind === 'KP') return (await getCommunityKpClue({ limit, offset })).row;
      const point = await pointOf(isAsked);
      if (kind === 'POI') return (await getCommunityPoiClue({ limit: String(limit), offset, point })).row;
      return pageOf(await searchClueRel({ limit, offset, filter, point }));
    },
  });
