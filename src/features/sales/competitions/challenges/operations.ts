import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import { leagueOperations, type OfLeague } from '../league/shared/leagueOperations';
import type { Challenge, Rival, Scene } from '../league/shared/records';

/** Where the user stands in a scene. */
export interface Standing
  extends Pick<Rival, 'object_name' | 'is_team_pk' | 'team_member_nums' | 'pk_team_combat_value'> {
  season_name?: string;
  scene_name?: string;
  org_name?: string;
  org_rank?: number | string;
  win_num?: Figure;
  /** Until when he may choose rivals, in seconds since 1970. */
  select_rival_end_time?: number | string;
}

export interface Opponent extends Rival {
  /** 1 for the user's own side. */
  self?: number | string;
}

/** Whom the user meets in a scene. */
export interface Pairing {
  /** Empty until it is settled. */
  list?: Opponent[];
  season_name?: string;
  scene_name?: string;
  time_str?: string;
  desc_str?: string;
}

interface Told {
  /** For the user. */
  msg?: string;
}

export interface OfScene extends OfLeague {
  pk_scene_id: Id | undefined;
}

interface OfRival extends OfScene {
  rival_id: Id | undefined;
}

interface OfGame extends OfRival {
  pk_games_id: Id | undefined;
}

export const challengeOperations = leagueOperations({
  getPKSceneList: operation<Scene[], OfLeague>(),
  /** `is_rival` is 1 where rivals may be chosen; else `msg` tells why not. */
  getSceneIsSelectRival: operation<Told & { is_rival?: Flag }, OfScene>(),
  getPKOrgInfo: operation<Standing, OfScene>(),
  getPKReceiveList: operation<Challenge[], OfScene>(),
  getPKInitiateList: operation<Challenge[], OfScene>(),
  getPKRivalPool: operation<Rival[], OfScene>(),
  /** Asked again and again until there is an answer. */
  getSuccessPkGamesByOrgId: operation<Pairing, OfScene>({ loading: false }),
  initiatePK: operation<Told, OfRival>({ once: ['pk_scene_id', 'rival_id'], undoes: 'clearPK' }),
  receivePK: operation<Told, OfGame>({ once: ['pk_games_id'] }),
  refusePK: operation<Told, OfGame>({ once: ['pk_games_id'] }),
  /** Withdraws a challenge that the user has sent. */
  clearPK: operation<Told, OfGame>({ once: ['pk_scene_id', 'rival_id'], undoes: 'initiatePK' }),
});
