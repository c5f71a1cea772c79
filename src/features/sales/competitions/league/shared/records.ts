import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';

/** One that meets others in a scene: a salesperson, an organisation or a team. */
export interface Party {
  pk_object_name?: string;
  /** Its picture: the name of a static image or an address. */
  img?: string;
  rank?: Figure;
  win_num?: Figure;
  pk_combat_value?: Figure;
  /** 1 and 2 are contests between teams, others between organisations. */
  is_team_pk?: Flag;
  team_member_nums?: Figure;
  pk_team_combat_value?: Figure;
}

export interface Team {
  team_id?: Id;
  team_name?: string;
  team_user_num?: Figure;
  team_user_max?: Figure;
  pk_team_value?: Figure;
  pk_team_value_max?: Figure;
}

/** A team as its own members see it. */
export interface TeamDetail extends Team {
  team_desc?: string;
  /** 1 for who leads it. */
  is_captain?: Flag;
  /** 2 once it is complete. */
  team_status?: Id;
  team_users?: TeamMember[];
  /** How often its name was changed, and may be. */
  name_update_count?: Figure;
  name_update_max?: Figure;
}

export interface TeamMember extends Party {
  is_self?: Flag;
}

/** An invitation into a team or a wish to join it, by a team or a salesperson. */
export interface Invitation extends Party, Team {
  invited_id?: Id;
  /** A key of `GroupSendStatus`. */
  invited_status?: Id;
  has_invited?: Flag;
  /** In seconds since 1970. */
  end_time_stamp?: Figure;
}

/** A salesperson whom a team may invite. */
export interface Candidate extends Invitation {
  pk_object_id?: Id;
  is_potential?: Flag;
}

/** A challenge that was sent or received, as the service tells it. */
export interface Challenge extends Party {
  games_id?: Id;
  /** A key of `PKSendStatus`. */
  games_status?: Id;
  end_time_stamp?: Figure;
  object_id?: Id;
  object_name?: string;
}

export interface Rival extends Party {
  object_id?: Id;
  object_name?: string;
  /** The organisation that leads it. */
  leader_org_name?: string;
  /** 0 while a challenge to it waits. */
  is_able?: Flag;
}

/** One side of a contest. */
export interface Side {
  /** 1 for the user's own. */
  self?: Figure;
  /** What it is called: the league's home tells one, records of scenes and members the other. */
  object_name?: string;
  org_name?: string;
  pk_value?: Figure;
}

/** A round of a season. */
export interface Scene {
  id: Id;
  name_cn?: string;
}

/** A league as the list of all leagues tells of it. */
export interface League {
  /** Its key. */
  event_name_en?: string;
  event_name_cn?: string;
  event_img?: string;
  status_desc?: string;
  /** Whether it can be opened. Where it can't, `tips` tells why. */
  is_click?: boolean;
  tips?: string;
}

export interface Leagues {
  participate_league_list?: League[];
  no_participate_league_list?: League[];
}

/** What leads on from the league's home. */
export interface LeagueEntry {
  img?: string;
  title?: string;
  subtitle?: string;
  jump_type?: string;
  jump_content?: string;
}

export interface LeagueHome {
  event_name?: string;
  season_name?: string;
  time_range?: string;
  score?: Figure;
  /** Of the current scene, in seconds since 1970. */
  start_time?: Figure;
  end_time?: Figure;
  pk_scene_id?: Id;
  /** 0 while the contest runs, 1 won, 2 lost. */
  games_result?: Figure;
  games_detail?: Side[];
  activity?: LeagueEntry[];
  button?: LeagueEntry[];
  /** 1 when an earlier contest has ended, whose result these tell. */
  has_last?: Flag;
  last_pk_status?: Id;
  last_pk_scene_id?: Id;
  last_pk_label?: string;
}

/** How one scene of a season went. */
export interface SceneRecord {
  pk_scene_id?: Id;
  scene_name?: string;
  rival_name?: string;
  pk_score?: Figure;
  /** 0 while the contest runs, 1 won, 2 lost. */
  pk_result?: Figure;
  /** 1 when the result was corrected by hand. */
  is_manual_setting?: Flag;
  manual_setting_reason?: string;
}

/** Rooms of one level, and what names them to the service. */
export interface RoomLevel {
  name?: string;
  num?: Figure;
  team_rule_id?: Id;
  new_pk_scene_id?: Id;
  new_pk_group?: Id;
}

/** How a scene went, with the figures behind it as tables. */
export interface SceneDetail {
  scene_name?: string;
  games_result?: Figure;
  games_detail?: Side[];
  /** The members of the user's own team. */
  team_games_detail?: Side[];
  button?: SceneTable[];
}

export interface SceneTable {
  name?: string;
  table_title?: Figure[];
  table_info?: Figure[][];
}

/** Parties that share a room. */
export interface Room {
  room_name?: string;
  object_info?: RoomParty[];
}

export interface RoomParty {
  object_id?: Id;
  object_name?: string;
  img?: string;
  pk_value?: Figure;
  /** 1 once the user has applied to it. */
  has_send?: Flag;
  /** 1 when nobody can join it any more. */
  is_full?: Flag;
}
