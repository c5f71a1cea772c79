import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import { leagueOperations, type OfLeague } from './shared/leagueOperations';
import type { LeagueHome, Leagues, Room, RoomLevel, SceneDetail, SceneRecord } from './shared/records';

interface RoomsRequest extends OfLeague, Omit<RoomLevel, 'name' | 'num'> {
  page: number;
  page_size: number;
}

export const leagueHomeOperations = leagueOperations({
  /** All leagues, whichever is named. */
  getMatchList: operation<Leagues, OfLeague>(),
  getPkInfoByEventName: operation<LeagueHome, OfLeague>(),
  getRecordListBySeasonId: operation<
    { season_name?: string; list?: SceneRecord[] },
    OfLeague & { season_id: Id | undefined }
  >(),
  getRecordInfo: operation<SceneDetail, OfLeague & { pk_scene_id: Id | undefined }>(),
  getRoomLimitList: operation<RoomLevel[], OfLeague>(),
  getPKRoom: operation<{ list?: Room[] }, RoomsRequest>(),
  /** Asks to join a team. */
  addJoinTeamMsg: operation<{ msg?: string }, OfLeague & { team_id: Id | undefined }>({ once: ['team_id'] }),
});
