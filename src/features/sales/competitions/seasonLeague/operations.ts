/*
 * Lists the league's calls to the service, pairing the type of each answer with the type of its
 * parameters; void stands for a call without parameters. Pages take the calls they need from this
 * table through callsOf.
 */
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type {
  ManagerSceneList,
  PhaseScenes,
  ProcessQuotaInfo,
  SceneRankInTeam,
  SeasonPhases,
  TeamSceneRank,
} from './records';
import { seasonOperations } from './shared/operations';

/**
 * The key must be given even when its value is undefined, so a caller can't forget the scene, yet
 * may ask before one is known.
 */
interface OfScene {
  scene_id: Id | undefined;
}

/**
 * Spreading the shared operations first puts them in the same table, so one registration covers
 * both sets.
 */
export const seasonLeagueOperations = {
  ...seasonOperations,
  getPhasesList: operation<SeasonPhases, void>(),
  getSceneByPhasesId: operation<PhaseScenes, { phases_id: Id | undefined }>(),
  getRankInTeamBySceneId: operation<SceneRankInTeam, OfScene>(),
  getProcessQuota: operation<ProcessQuotaInfo, OfScene>(),
  getSceneList: operation<ManagerSceneList, void>(),
  getRankInSeasonForManagerByScene: operation<TeamSceneRank, OfScene & { season_id: Id | undefined }>(),
  // Rankings within the team and across the league, as a whole and of one scene.
  getRankInTeam: operation<SceneRankInTeam, void>(),
  getRankInTeamByScene: operation<SceneRankInTeam, OfScene>(),
  getRankInSeason: operation<SceneRankInTeam, void>(),
  getRankInSeasonByScene: operation<SceneRankInTeam, OfScene>(),
  getRankInSeasonForManager: operation<TeamSceneRank, void>(),
};
