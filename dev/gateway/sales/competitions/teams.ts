/*
 * Plays the teams of the league: founding and renaming them, inviting, applying and answering.
 * Teams, people and messages are created when the handlers are made, and the requests change them
 * in place, so what one does shows in the next. A message links a team and a person by reference,
 * and accepting it moves the person into the team. What isn't allowed ends in a Refusal, thrown
 * before anything has changed.
 */
import type {
  Candidate,
  Invitation,
  Team,
  TeamDetail,
} from '#/features/sales/competitions/league/shared/records';
import { teamOperations } from '#/features/sales/competitions/teams/operations';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, pageOf, Refusal, salesAnswersTo } from '../../sample';
import {
  type Member,
  type Message,
  message,
  PENDING,
  type SampleTeam,
  teamsAtFirst,
} from './teams/teamsAtFirst';

const league = { event_name_en: 'spring_league' };

export const sampleParams = {
  ViewGroupDetail: league,
  ViewGroupEntry: league,
  ViewGroupEdit: { ...league, team_key: 'captain-3' },
  ViewAddGroup: league,
  ViewGroupMsg: league,
  ViewGroupInvite: league,
};

/**
 * The answer that lets somebody join. Others are stored as they come and reported as declined.
 */
const ACCEPTED = 1;
const MOST_MEMBERS = 5;

/** Of who isn't ranked. */
const UNKNOWN = '-';

/**
 * One unranked member makes the strength of the whole team unknown, since a sum with '-' would be
 * NaN. A team without members has 0.
 */
const powerOf = (members: Member[]) =>
  members.some(({ pk_combat_value }) => pk_combat_value === UNKNOWN)
    ? UNKNOWN
    : members.reduce((sum, { pk_combat_value }) => sum + Number(pk_combat_value), 0);

const teamOf = ({ team_id, team_name, members }: SampleTeam): Team => ({
  team_id,
  team_name,
  team_user_num: members.length,
  team_user_max: MOST_MEMBERS,
  pk_team_value: powerOf(members),
  pk_team_value_max: 9000,
});

export default (): Handlers => {
  const { people, teams, messages } = teamsAtFirst();
  // Gives the object from people where there is one, because getChoicePkTeamMemberData finds
  // members by identity. For others it makes an unranked one, which isn't added to people and so
  // can't be invited.
  const memberFor = ({ sales_id, sales_name }: SampleSalesperson) =>
    people.find(each => each.sales_id === sales_id) ?? {
      sales_id,
      pk_object_name: sales_name,
      rank: UNKNOWN,
      pk_combat_value: UNKNOWN,
    };
  const ownTeam = (person: SampleSalesperson) =>
    teams.find(({ members }) => members.some(({ sales_id }) => sales_id === person.sales_id));
  // The captain is whoever stands first among the members. New ones are added at the end, so
  // joining never replaces the captain. If the captain leaves for another team, the next member
  // moves up.
  const isCaptain = (person: SampleSalesperson, team = ownTeam(person)) =>
    team?.members[0]?.sales_id === person.sales_id;
  // The gate for what only a captain may do. It gives the team, so callers needn't look for it
  // again.
  const ledBy = (person: SampleSalesperson) => {
    const team = ownTeam(person);
    if (!team || !isCaptain(person)) throw new Refusal('只有队长可以操作');
    return team;
  };

  /** Nobody is in two teams. */
  function join(team: SampleTeam, member: Member) {
    // Checked before the member is taken out of other teams, so a refusal leaves everybody in
    // place.
    if (team.members.length >= MOST_MEMBERS) throw new Refusal('该团队已满员');
    // Goes through the target team as well, so joining it again moves the member to the end
    // instead of adding a second entry.
    for (const other of teams)
      other.members = other.members.filter(({ sales_id }) => sales_id !== member.sales_id);
    team.members.push(member);
  }

  const detailOf = (team: SampleTeam, person: SampleSalesperson): TeamDetail => ({
    ...teamOf(team),
    team_desc: team.team_desc,
    is_captain: isCaptain(person, team) ? 1 : 0,
    team_status: team.isComplete ? 2 : 1,
    team_users: team.members.map(member => ({
      ...member,
      is_self: member.sales_id === person.sales_id ? 1 : 0,
    })),
    name_update_count: team.changes ?? 0,
    name_update_max: 1,
  });
  // Leaves out the team and person that a message refers to, which would otherwise be sent along
  // when it is spread.
  const told = ({ invited_id, invited_status, end_time_stamp }: Message): Invitation => ({
    invited_id,
    invited_status,
    end_time_stamp,
  });

  return salesAnswersTo(teamOperations, {
    getJoinTeamView: () => ({
      img_url: 'icon/league_team_back',
      quota: 3,
      team_key: 'captain-3',
      reward_label: '奖励%s元',
      reward_value: 500,
    }),
    getTeamInfo({ team_id }, person) {
      // Without a team_id it is the person's own team. Nothing found gives an empty object, which
      // the home page of the league takes as having no team.
      const team = team_id ? teams.find(each => each.team_id === Number(team_id)) : ownTeam(person);
      return team ? detailOf(team, person) : {};
    },
    createTeam({ team_name, team_desc }, person) {
      const names = { team_name, team_desc };
      // Who leads a team already gives it other names.
      if (isCaptain(person)) Object.assign(ledBy(person), names);
      else {
        // Teams are never removed here, so the length grows with each and new ids don't repeat.
        // The team starts empty and join puts the founder first, which makes him captain.
        const team = { ...names, team_id: teams.length + 5, members: [] };
        join(team, memberFor(person));
        teams.push(team);
      }
      return { msg: '创建成功' };
    },
    updateTeam({ team_name, team_desc }, person) {
      const team = ledBy(person);
      // One change is allowed. Renaming through createTeam doesn't set changes and so doesn't use
      // it up.
      if (team.changes) throw new Refusal('本赛季不可再次修改');
      Object.assign(team, { team_name, team_desc, changes: 1 });
      return { msg: '修改成功' };
    },
    getTeamJoinMsgList({ invited_type, page, pageSize }, person) {
      if (!isCaptain(person)) return [];
      // Type 1 asks for the applications that people sent to the team, others for the invitations
      // that it sent.
      const isByTeam = invited_type !== 1;
      const own = messages.filter(each => each.team === ownTeam(person) && each.isByTeam === isByTeam);
      return pageOf(
        own.map(each => ({ ...each.person, ...told(each) })),
        { pageNum: page, pageSize },
      );
    },
    getChoicePkTeamConf: () => [
      { id: 0, name: '全部' },
      { id: 1, name: '还有名额' },
    ],
    getChoicePkTeamMemberConf: () => [
      { id: 0, name: '全部' },
      { id: 1, name: '潜力' },
    ],
    getChoicePkTeamData({ page, pageSize }, { sales_id }) {
      const own = messages.filter(each => each.isByTeam && each.person.sales_id === sales_id);
      return pageOf(
        own.map(each => ({ ...teamOf(each.team), ...told(each) })),
        { pageNum: page, pageSize },
      );
    },
    getChoicePkTeamMemberData({ page, pageSize }, person) {
      const team = ownTeam(person);
      if (!team) return {};
      // Members are left out first and places counted afterwards, so who is marked as potential,
      // at places 0, 4, 8 and so on, can shift when somebody joins.
      const candidates = people
        .filter(each => !team.members.includes(each))
        .map((each, place): Candidate => {
          // New messages are put in front, so this finds the latest invitation if there are
          // several.
          const invitation = messages.find(
            sent => sent.team === team && sent.person === each && sent.isByTeam,
          );
          return {
            ...each,
            ...(invitation && told(invitation)),
            pk_object_id: each.sales_id,
            is_potential: place % 4 === 0 ? 1 : 0,
            has_invited: invitation ? 1 : 0,
          };
        });
      // The first two are recommended and the pages start after them, so nobody is listed twice.
      return {
        team_info: teamOf(team),
        recommend_list: candidates.slice(0, 2),
        member_list: pageOf(candidates.slice(2), { pageNum: page, pageSize }),
      };
    },
    addInvitedMemberMsg({ object_id }, person) {
      const invited = people.find(({ sales_id }) => sales_id === Number(object_id));
      if (!invited) throw new Refusal('该销售不能加入团队');
      // If the person leads no team, ledBy throws while the message is being made, and none is
      // stored.
      messages.unshift(
        message(600 + messages.length, { team: ledBy(person), person: invited, isByTeam: true }),
      );
      return { msg: '邀请已发送' };
    },
    setInvitedStatus({ invited_id, type }, person) {
      const found = messages.find(each => each.invited_id === Number(invited_id));
      // An invitation is answered by the person invited, an application by the captain of the
      // team. An unknown id takes the second way too, so somebody who leads no team gets the
      // refusal of ledBy.
      const isAsked = found?.isByTeam
        ? found.person.sales_id === person.sales_id
        : found?.team === ledBy(person);
      if (!found || !isAsked || found.invited_status !== PENDING) throw new Refusal('该邀请已处理');
      // Comes before the status is set: if the team is full, join throws and the message stays
      // pending, to be answered later.
      if (type === ACCEPTED) join(found.team, found.person);
      found.invited_status = type;
      return { msg: type === ACCEPTED ? '已接受' : '已拒绝' };
    },
    teamFound(_, person) {
      // From now on detailOf reports the team_status 2.
      ledBy(person).isComplete = true;
      return { msg: '成团成功' };
    },
  });
};
