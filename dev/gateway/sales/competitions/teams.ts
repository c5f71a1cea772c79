import dayjs from 'dayjs';
import type { Invitation, TeamMember } from '#/features/sales/competitions/league/shared/records';
import { teamOperations } from '#/features/sales/competitions/teams/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

export const sampleParams = { ViewGroupDetail: { event_name_en: 'spring_league' } };

const PENDING = 0;
const ACCEPTED = 1;

const person = (name: string, rank: number): TeamMember => ({
  pk_object_name: name,
  rank,
  pk_combat_value: 1900 - rank * 45,
});

const message = (invited_id: number, name: string, invited_status: number): Invitation => ({
  ...person(name, invited_id),
  invited_id,
  invited_status,
  end_time_stamp: dayjs().add(invited_id, 'hour').unix(),
});

export default (): Handlers => {
  const members: TeamMember[] = [{ ...person('赵敏', 4), is_self: 1 }, person('钱伟', 9)];
  const received = [message(21, '周海燕', PENDING), message(22, '马超', PENDING)];
  const sent = [message(31, '何静', PENDING), message(32, '罗志远', 2)];
  let status = 1;
  return salesAnswersTo(teamOperations, {
    getTeamInfo: () => ({
      team_id: 5,
      team_name: '朝阳先锋队',
      team_desc: '每天多跑一家店',
      is_captain: 1,
      team_status: status,
      team_user_num: members.length,
      team_user_max: 5,
      pk_team_value: members.length * 1650,
      pk_team_value_max: 9000,
      team_users: members,
      name_update_count: 0,
      name_update_max: 1,
    }),
    getTeamJoinMsgList: ({ invited_type, page, pageSize }) =>
      (invited_type === 1 ? received : sent).slice((page - 1) * pageSize, page * pageSize),
    setInvitedStatus({ invited_id, type }) {
      const found = received.find(each => each.invited_id === invited_id);
      if (found) {
        found.invited_status = type;
        if (type === ACCEPTED) members.push(found);
      }
      return { msg: type === ACCEPTED ? '已接受' : '已拒绝' };
    },
    teamFound() {
      status = 2;
      return { msg: '成团成功' };
    },
  });
};
