import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** The season as the Mine tab tells of it. */
export interface SeasonRankData {
  /** The season shows only with the number 1. */
  sale_season_is_show?: unknown;
  /** Missing until the season has started. */
  season_id?: Id | null;
  season_name?: string;
}

/** A part of the season. */
export interface LeaguePhase {
  phases_id: Id;
  phases_name?: string;
  /** 1 not started, 2 in progress, 3 ended. */
  status?: Id;
  phases_total_coin?: Figure;
  /** Multiplies the total by how active the salesperson's merchants are. */
  phases_coe?: Figure;
  phases_coin?: Figure;
  phases_active_nums_avg?: Figure;
  phases_target?: Figure;
}

export interface SeasonPhases {
  season_name?: string;
  season_coin?: Figure;
  desc?: string;
  rank_info?: LeaguePhase[];
}

/** A match day. Salespeople get its name as `scene_name`, managers as `name`. */
export interface LeagueScene {
  scene_id: Id;
  scene_name?: string;
  name?: string;
}

export interface PhaseScenes {
  list?: LeagueScene[];
  curr_scene_id?: Id;
}

/** A figure behind a contribution. */
export interface QuotaTile {
  value?: Figure;
  desc?: string;
}

export interface LeagueRankRow {
  num?: Figure;
  sale_name?: string;
  role?: string;
  org_name?: string;
  coin?: Figure;
  /** The place in the whole league. */
  season_num?: Figure;
  season_process_quota_value?: QuotaTile[];
}

export interface SceneRankInTeam {
  /** 1 where the figures behind the contribution may be seen. */
  process_quota_is_show?: Figure;
  curr_sale_rank?: { coin?: Figure; num?: Figure; amount_increment_gmv?: Figure; scene_target?: Figure };
  rank_list?: LeagueRankRow[];
}

export interface ManagerSceneList {
  curr_season_id?: Id;
  curr_season_name?: string;
  curr_scene_id?: Id;
  curr_scene_name?: string;
  scene_list?: LeagueScene[];
}

export interface TeamSceneRank {
  desc?: string;
  total_coin?: Figure;
  total_sale?: Figure;
  sale_rank_list?: LeagueRankRow[];
}

export interface ProcessQuota {
  title?: string;
  value?: Figure;
  desc?: string;
  child_info?: { title?: string; value?: Figure }[];
}

export interface ProcessQuotaInfo {
  scene_info?: { scene_quota_value?: Figure; scene_quota_title?: string; desc?: string };
  process_quota?: ProcessQuota[];
}

/** 0 where there is no figure. */
export const numberOf = (figure?: Figure) => Number(figure) || 0;
