import dayjs from 'dayjs';
import type {
  Candidate,
  Invitation,
  TeamDetail,
  TeamMember,
} from '#/features/sales/competitions/league/shared/records';
import { teamOperations } from '#/features/sales/competitions/teams/operations';
import { sellers } from '#dev/samples/sellers';
import { type Handlers, pageOf, Refusal, salesAnswersTo } from '../../sample';

const league = { event_name_en: 'spring_league' };

export const sampleParams = {
  ViewGroupDetail: league,
  ViewGroupEntry: league,
  ViewGroupEdit: { ...league, team_key: 'captain-3' },
  ViewAddGroup: league,
  ViewGroupMsg: league,
  ViewGroupInvite: league,
};

const PENDING = 0;
const ACCEPTED = 1;

/** Everybody has one place, whichever list he is on. */
const people = sellers
  .filter(({ business_type }) => business_type === 'b_crm')
  .map(
    ({ sales_name }, index): TeamMember => ({
      pk_object_name: sales_name,
      rank: index + 3,
      pk_combat_value: 1765 - index * 45,
    }),
  );
const [self, partner, ...others] = people;

const message = (invited_id: number, person: TeamMember, invited_status: number): Invitation => ({
  ...person,
  invited_id,
  invited_status,
  end_time_stamp: dayjs().add(invited_id, 'hour').unix(),
});

const teamNames = ['海淀飞虎队', '丰台快跑队', '通州不熄火', '大兴冲锋队'];

const invitation = (place: number): Invitation => ({
  invited_id: 41 + place,
  invited_status: place === 3 ? 3 : PENDING,
  team_name: teamNames[place],
  team_user_num: 2 + (place % 3),
  pk_team_value: 4200 - place * 350,
  end_time_stamp: dayjs()
    .add(place === 3 ? -1 : 5 + place, 'hour')
    .unix(),
});

const candidate = (person: TeamMember, place: number): Candidate => ({
  ...person,
  pk_object_id: 500 + place,
  is_potential: place % 4 === 0 ? 1 : 0,
  has_invited: 0,
});

const OWN_TEAM = 5;

/** One that the user may meet. */
const rivalTeam: TeamDetail = {
  team_name: '昌平飞毛腿',
  team_status: 2,
  team_user_num: 3,
  team_user_max: 5,
  pk_team_value: 4680,
  pk_team_value_max: 9000,
  team_users: others.slice(-3),
};

export default (): Handlers => {
  const members: TeamMember[] = [{ ...self, is_self: 1 }, partner];
  const received = [message(21, others[0], PENDING), message(22, others[1], PENDING)];
  const sent = [message(31, others[2], PENDING), message(32, others[3], 2)];
  const teams = teamNames.map((_, place) => invitation(place));
  const candidates = others.map(candidate);
  const names = { team_name: '朝阳先锋队', team_desc: '每天多跑一家店' };
  let status = 1;
  let changes = 0;
  /** Until he joins the team of somebody else. */
  let isCaptain = true;
  const team = () => ({
    ...names,
    team_id: OWN_TEAM,
    team_user_num: members.length,
    team_user_max: 5,
    pk_team_value: members.length * 1650,
    pk_team_value_max: 9000,
  });
  const ownTeam = () => ({
    ...team(),
    is_captain: isCaptain ? 1 : 0,
    team_status: status,
    team_users: members,
    name_update_count: changes,
    name_update_max: 1,
  });
  return salesAnswersTo(teamOperations, {
    getJoinTeamView: () => ({
      img_url: 'icon/league_team_back',
      quota: 3,
      team_key: 'captain-3',
      reward_label: '奖励%s元',
      reward_value: 500,
    }),
    getTeamInfo: ({ team_id = OWN_TEAM }) =>
      Number(team_id) === OWN_TEAM ? ownTeam() : { ...rivalTeam, team_id },
    createTeam({ team_name, team_desc }) {
      isCaptain = true;
      Object.assign(names, { team_name, team_desc });
      return { msg: '创建成功' };
    },
    updateTeam({ team_name, team_desc }) {
      if (changes > 0) throw new Refusal('本赛季不可再次修改');
      changes++;
      Object.assign(names, { team_name, team_desc });
      return { msg: '修改成功' };
    },
    getTeamJoinMsgList({ invited_type, page, pageSize }) {
      const messages = invited_type === 1 ? received : sent;
      return isCaptain ? pageOf(messages, { pageNum: page, pageSize }) : [];
    },
    getChoicePkTeamConf: () => [
      { id: 0, name: '全部' },
      { id: 1, name: '还有名额' },
    ],
    getChoicePkTeamMemberConf: () => [
      { id: 0, name: '全部' },
      { id: 1, name: '潜力' },
    ],
    getChoicePkTeamData: ({ page, pageSize }) => pageOf(teams, { pageNum: page, pageSize }),
    getChoicePkTeamMemberData: ({ page, pageSize }) => ({
      team_info: team(),
      recommend_list: candidates.slice(0, 2),
      member_list: candidates.slice(2).slice((page - 1) * pageSize, page * pageSize),
    }),
    addInvitedMemberMsg({ object_id }) {
      const found = candidates.find(each => each.pk_object_id === object_id);
      if (found) {
        Object.assign(found, { has_invited: 1, invited_status: PENDING });
        sent.unshift(message(600 + Number(object_id), found, PENDING));
      }
      return { msg: '邀请已发送' };
    },
    setInvitedStatus({ invited_id, type }) {
      const asking = received.find(each => each.invited_id === invited_id);
      const found = asking ?? teams.find(each => each.invited_id === invited_id);
      if (found) found.invited_status = type;
      if (asking && type === ACCEPTED) members.push(asking);
      if (found && !asking && type === ACCEPTED) {
        isCaptain = false;
        names.team_name = found.team_name ?? '';
      }
      return { msg: type === ACCEPTED ? '已接受' : '已拒绝' };
    },
    teamFound() {
      status = 2;
      return { msg: '成团成功' };
    },
  });
};
