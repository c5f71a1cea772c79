import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { emit } from '#/platform/events';
import { mayBeDone, removeDoubts } from '#/shell/common/doubts';
import { Unanswered } from '#/shell/common/sendOnce';
import { subjectOf } from '#/shell/common/subject';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { whoWorks } from '#/shell/sales/session';
import { visitOperations } from '../../operations';
import { VisitStatus } from '../openMerchant';

const successes = { [VisitStatus.running]: '签到成功', [VisitStatus.done]: '拜访成功' };
const SENT_BEFORE = '此前已提交成功，以当时提交的内容为准';

/** The steps of a visit as they are sent, and the merchant's status after each. */
const steps = {
  begin: { name: 'saveVisitReach', status: VisitStatus.running },
  askToEnd: { name: 'saveVisitOff', step: 1, status: VisitStatus.done },
  end: { name: 'saveVisitOff', step: 0, status: VisitStatus.done },
} as const;

const sendingOf = (comp_id: string, step: (typeof steps)[keyof typeof steps]) => ({
  name: step.name,
  about: subjectOf({ comp_id, ...step }, visitOperations[step.name].once ?? []),
  user: whoWorks(),
});

/** Once it is known how far a visit is, no step is in doubt any more: tomorrow's visit begins without a question. */
const endDoubts = (companyId: string) =>
  Promise.all(Object.values(steps).map(step => removeDoubts(sendingOf(companyId, step))));

/**
 * Shows everywhere that the visit to a merchant has begun or ended, and tells the salesperson. `words` are for who may be
 * reading that nobody knows it: they follow.
 */
export async function tellVisitStatus(
  merchant: MerchantStore,
  status: keyof typeof successes,
  words?: string,
) {
  endDoubts(merchant.companyId);
  merchant.setVisitStatus(status);
  emit('visitStatus', { ret: 1 });
  if (words) await nativeBridge.alertInTurn({ msg: words });
  else nativeBridge.showToast(successes[status], 'success');
}

/**
 * Sends a step of a visit. Where that fails although the merchant's status shows that it was taken, `finish` gets the words
 * for it: what was sent before may be what has arrived, and not what was sent now.
 */
export async function sendStep<Answer>(
  merchant: MerchantStore,
  step: keyof typeof steps,
  send: () => Promise<Answer>,
  finish: (words: string) => unknown,
) {
  const { status } = steps[step];
  const wasInDoubt = await mayBeDone(sendingOf(merchant.companyId, steps[step]));
  try {
    return await send();
  } catch (failure) {
    const config = await merchant.fetchConfig();
    if (Number(config?.visit_tool_org_configs?.visit_status) !== status) throw failure;
    const isSentNow = failure instanceof Unanswered && !wasInDoubt;
    await finish(isSentNow ? successes[status] : SENT_BEFORE);
    return undefined;
  }
}
