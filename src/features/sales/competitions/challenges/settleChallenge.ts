import { callsOf } from '#/shell/sales/feature';
import { confirm } from '#/ui/common/popups/confirm';
import type { Reply } from '../league/shared/CardFrame';
import { isTeam } from '../league/shared/PartyInfo';
import type { Challenge } from '../league/shared/records';
import { challengeOperations } from './operations';
import type { ScenePage } from './ScenePage';

const { receivePK, refusePK, clearPK } = callsOf(challengeOperations);

const steps = {
  accept: { click: 'accept', question: '确定要接受挑战邀请?', done: '已接受邀请', send: receivePK },
  deny: { click: 'refuse', question: '确定要拒绝该区政权的挑战邀请?', done: '已拒绝邀请', send: refusePK },
  cancel: { click: 'revoke', question: '确定要撤回对该区政权的挑战邀请?', done: '已撤回邀请', send: clearPK },
} as const;

type Clicks = Record<(typeof steps)[keyof typeof steps]['click'], number>;

/** What can be pressed on a challenge: "card" is all but its buttons. */
export type ChallengePress = Reply | 'cancel' | 'card';

/** Answers or withdraws a challenge. Gives what to tell the user then, and nothing if it stands as before. */
export async function settleChallenge(
  page: ScenePage,
  clicks: Clicks,
  { games_id, object_id, ...party }: Challenge,
  press: ChallengePress,
) {
  if (press === 'card') {
    const { event_name_en } = page.scene;
    if (isTeam(party)) page.goPage('ViewGroupDetail', { event_name_en, team_id: object_id });
    return undefined;
  }
  const { click, question, done, send } = steps[press];
  page.report(clicks[click]);
  if (!(await confirm(question, { page: page.props.navigation }))) return undefined;
  await send({ ...page.scene, pk_games_id: games_id, rival_id: object_id });
  return done;
}
