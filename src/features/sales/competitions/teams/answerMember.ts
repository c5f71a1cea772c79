import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { Reply } from '../league/shared/CardFrame';
import type { OfLeague } from '../league/shared/leagueOf';
import type { Invitation } from '../league/shared/records';
import { confirmStep } from './confirmStep';
import { teamOperations } from './operations';

const { setInvitedStatus } = callsOf(teamOperations);

const questions = {
  accept: { title: '确定接受队员加入？', msg: '本赛季结束前不能变更队员', yes: '接受加入', type: 1 },
  deny: { title: '确定拒绝队员加入？', yes: '拒绝加入', type: 2 },
} as const;

/** Lets a salesperson into the user's team, or refuses him. Tells whether the user has decided. */
export async function answerMember(league: OfLeague, { invited_id }: Invitation, reply: Reply) {
  const { type, ...question } = questions[reply];
  if (!(await confirmStep(question))) return false;
  const { msg = '' } = await setInvitedStatus({ ...league, invited_id, type });
  nativeBridge.showToast(msg, 'success');
  return true;
}
