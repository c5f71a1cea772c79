/*
 * Describes the calls to the service in one typed table: what each call answers, what it takes,
 * and options such as loading, once and path. Modules hand the table to callsOf and take the
 * functions they need from the result by key. The lists share a paging query and an answer shape,
 * while reading and deleting a clue share one pair of keys.
 */
import type { FilterMenuRecord } from '#/features/sales/blocks/merchantFilter/menus';
import type { MenuEntry } from '#/features/sales/blocks/operations';
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Point } from '#/shell/sales/position';
import type { MerchantAsCommunity, OrganisationNode, ProposedCommunity } from './association/records';
import type { Member, MemberQuery, MembersAnswer, SortField } from './manager/records';
import type { ChangeFigures, Performance, PerformanceQuery } from './mine/records';
import type { SentLeader, SentPlace } from './opening/records';
import type { Clue, ClueRecord, Community, CommunityRecord } from './shared/records';

/**
 * Both fields are optional, so a reader has to cope with an answer that has no rows or no total.
 */
export interface Found<Row> {
  total?: number;
  rows?: Row[];
}

/**
 * Paging goes by offset: with a limit of 20 the third page starts at offset 40. The point must be
 * present but may be empty, so a list can be asked for without a known position.
 */
export interface ListQuery {
  limit: number;
  offset: number;
  point: Partial<Point>;
  filter?: object;
  match?: object;
}

/**
 * Either key may be left out, for a clue can have a leader, a place or both. The type also admits
 * neither, which is why storedNow returns before its call when both are empty.
 */
interface ClueKeys {
  kp_id?: Id;
  poi_id?: Id;
}

/**
 * The first type argument is the answer and the second the parameter, where void marks a call that
 * takes none. The two change entries name the paths that end in updateKpClue and updatePoiClue,
 * but carry no once keys as those entries do.
 */
export const communityOperations = {
  getCommunityFilter: operation<FilterMenuRecord, void>({ loading: false }),
  getClueFilter: operation<FilterMenuRecord, void>({ loading: false }),
  communitySearch: operation<Found<Community>, ListQuery>({ asSalesperson: true }),
  getCommunityDetail: operation<
    CommunityRecord,
    { community_id: Id; point: Partial<Point>; mock_bd_id?: Id; mock_position_id?: Id }
  >(),
  searchClueRel: operation<Found<Clue>, ListQuery>(),
  getCommunityKpClue: operation<
    { row?: Clue[] },
    { limit: number; offset: number; point?: Partial<Point> }
  >(),
  getCommunityPoiClue: operation<
    { row?: Clue[] },
    { limit: number | string; offset: number; point: Partial<Point> }
  >(),
  getClueDetail: operation<{ kp_info?: ClueRecord; poi_info?: ClueRecord }, ClueKeys>(),
  deleteClue: operation<unknown, ClueKeys>({ once: ['kp_id', 'poi_id'] }),

  getAllCommunityType: operation<string[] | Record<string, string>, void>({ loading: false }),
  updateKpClue: operation<{ kp_id?: Id }, SentLeader>({ once: ['phone'] }),
  updatePoiClue: operation<{ poi_id?: Id }, SentPlace>({ once: ['kp_id', 'poi_name'] }),
  /** What is stored already may be changed again and again. */
  changeKpClue: operation<unknown, SentLeader>({ path: '/app/updateKpClue' }),
  changePoiClue: operation<unknown, SentPlace>({ path: '/app/updatePoiClue' }),
  /** Answers what the user is told. */
  poiClueSubmitVerify: operation<string, { poi_id: Id }>({ once: ['poi_id'] }),

  getLevelMenu: operation<MenuEntry[], void>({ asSalesperson: true }),
  getHlBdPerformance: operation<Performance, PerformanceQuery>(),
  getCManagerPerformance: operation<Performance, PerformanceQuery>(),
  getBdPerformance: operation<Performance, PerformanceQuery>({ asSalesperson: true }),
  fetchCurrHistoryNum: operation<ChangeFigures, void>(),

  getKzStoreInfo: operation<MerchantAsCommunity, { company_id?: Id }>({ loading: false }),
  applyKzStore: operation<unknown, ProposedCommunity>({ once: ['company_id'] }),
  getAllKzStoreOrgInfo: operation<OrganisationNode[], void>(),

  getCitySort: operation<SortField[], void>({ loading: false }),
  getOrgUserType: operation<MenuEntry[], void>({ loading: false }),
  /** The way from the top to an organisation. */
  getOrgTreeNames: operation<{ org_id?: Id; org_name?: string }[], { org_id: Id }>({ loading: false }),
  getCSalerList: operation<MembersAnswer, MemberQuery>(),
  getCOrgListForManager: operation<MembersAnswer, MemberQuery>(),
  getSalerList: operation<{ list?: Member[] }, MemberQuery>(),
};
