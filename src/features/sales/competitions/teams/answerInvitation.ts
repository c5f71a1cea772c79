import { callsOf } from '#/shell/sales/feature';
import type { Reply } from '../league/shared/CardFrame';
import type { OfLeague } from '../league/shared/leagueOperations';
import type { Invitation } from '../league/shared/records';
import { confirmStep } from './confirmStep';
import { teamOperations } from './operations';

const { setInvitedStatus } = callsOf(teamOperations);

const questions = {
  /** A captain answers a salesperson. */
  member: {
    accept: { title: '确定接受队员加入？', msg: '本赛季结束前不能变更队员', yes: '接受加入' },
    deny: { title: '确定拒绝队员加入？', yes: '拒绝加入' },
  },
  /** A salesperson answers a team. */
  team: {
    accept: { title: '确定接受该团队邀请？', msg: '本赛季结束前不能退出/变更团队', yes: '接受邀请' },
    deny: { title: '确定拒绝该团队邀请?', yes: '拒绝邀请' },
  },
};

/** Gives what the service tells the user, and nothing when he has thought better of it. */
export async function answerInvitation(
  from: keyof typeof questions,
  league: OfLeague,
  { invited_id }: Invitation,
  reply: Reply,
) {
  if (!(await confirmStep(questions[from][reply]))) return undefined;
  const { msg = '' } = await setInvitedStatus({ ...league, invited_id, type: reply === 'accept' ? 1 : 2 });
  return msg;
}
