import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import { leagueOperations, type OfLeague } from '../league/shared/leagueOperations';
import type { Candidate, Invitation, Team, TeamDetail } from '../league/shared/records';

/** The places for captains, and what one of them earns. */
export interface TeamPlaces {
  img_url?: string;
  quota?: number | string;
  team_key?: string;
  reward_label?: string;
  reward_value?: Figure;
}

export interface Candidates {
  team_info?: Team;
  recommend_list?: Candidate[];
  member_list?: Candidate[];
}

interface Told {
  /** For the user. */
  msg?: string;
}

/** One of the values by which a list can be narrowed down. */
interface Narrowing {
  id: Id;
  name?: string;
}

interface Paged extends OfLeague {
  page: number;
  pageSize: number;
}

interface Names extends OfLeague {
  team_name: string;
  team_desc: string;
}

interface OfTeam extends OfLeague {
  team_id: Id | undefined;
}

export const teamOperations = leagueOperations({
  getJoinTeamView: operation<TeamPlaces, OfLeague>(),
  /** Without an id the user's own. */
  getTeamInfo: operation<TeamDetail, OfTeam>(),
  /** `invited_type`: 1 received, 2 sent. */
  getTeamJoinMsgList: operation<Invitation[], Paged & { invited_type: number }>(),
  /** What teams, and whom to invite, can be narrowed down by. */
  getChoicePkTeamConf: operation<Narrowing[], OfLeague>(),
  getChoicePkTeamMemberConf: operation<Narrowing[], OfLeague>(),
  getChoicePkTeamData: operation<Invitation[], Paged & { invited_type: number }>(),
  getChoicePkTeamMemberData: operation<Candidates, Paged>(),
  createTeam: operation<Told, Names & { team_key: string }>({ once: ['event_name_en'] }),
  updateTeam: operation<Told, Names & OfTeam>({ once: ['team_id'] }),
  /** `type`: 1 accepts, 2 refuses. */
  setInvitedStatus: operation<Told, OfLeague & { invited_id: Id | undefined; type: 1 | 2 }>({
    once: ['invited_id'],
  }),
  addInvitedMemberMsg: operation<Told, OfTeam & { object_id: Id | undefined }>({
    once: ['team_id', 'object_id'],
  }),
  /** Completes a team. */
  teamFound: operation<Told, OfTeam>({ once: ['team_id'] }),
});
