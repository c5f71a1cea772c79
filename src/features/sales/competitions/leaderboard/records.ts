import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';

/** A figure that salespeople are ranked by. */
export interface Ranking {
  id: Id;
  name_cn?: string;
  /** The picture behind the first three. */
  bg_img?: string;
  /** Lies below the choice of rankings. */
  nav_bg_color?: string;
  /** 1: the picture moves. */
  show_loading_img?: Flag;
  /** The periods that it is reckoned for. */
  time_dim?: { id: Id; name: string }[];
  /** What the figure is called. */
  sku_tip_info?: string;
}

export interface RankEntry {
  rank_no?: Figure;
  user_name?: string;
  head_img?: string;
  org_name?: string;
  /** How many places he has won since the last time; a text instead shows as it stands. */
  prev_rank_diff?: Figure;
  /** How far he is before the next one, and behind the one before him; of the user himself it is the other way round. */
  after_diff?: Figure;
  before_diff?: Figure;
  /** What he is ranked by. */
  quota_values?: Figure;
}

export interface Leaderboard {
  update_time?: string;
  top_3_list?: RankEntry[];
  top_list?: RankEntry[];
  /** The places around the user. */
  before_after_list?: RankEntry[];
  self?: RankEntry;
}
