import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { emit } from '#/platform/events';
import { removeDoubts } from '#/shell/common/doubts';
import { Unanswered } from '#/shell/common/sendOnce';
import { subjectOf } from '#/shell/common/subject';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { whoWorks } from '#/shell/sales/session';
import { visitOperations } from '../../operations';
import { VisitStatus } from '../openMerchant';

const successes = { [VisitStatus.running]: '签到成功', [VisitStatus.done]: '拜访成功' };

/** The steps of a visit, as they are sent. */
const steps = [
  { name: 'saveVisitReach' },
  { name: 'saveVisitOff', step: 1 },
  { name: 'saveVisitOff', step: 0 },
] as const;

/** Once it is known how far a visit is, no step is in doubt any more: tomorrow's visit begins without a question. */
const endDoubts = (comp_id: string) =>
  Promise.all(
    steps.map(({ name, ...step }) => {
      const about = subjectOf({ comp_id, ...step }, visitOperations[name].once ?? []);
      return removeDoubts({ name, about, user: whoWorks() });
    }),
  );

/**
 * Shows everywhere that the visit to a merchant has begun or ended, and tells the salesperson. With `wasSentBefore` an
 * earlier sending had arrived: what he has changed since isn't stored, and he has to know.
 */
export async function tellVisitStatus(
  merchant: MerchantStore,
  status: keyof typeof successes,
  wasSentBefore = false,
) {
  endDoubts(merchant.companyId);
  merchant.setVisitStatus(status);
  emit('visitStatus', { ret: 1 });
  if (wasSentBefore) await nativeBridge.alertInTurn({ msg: '此前已提交成功，以当时提交的内容为准' });
  else nativeBridge.showToast(successes[status], 'success');
}

/**
 * For a step of a visit that failed although the merchant's status shows that it was taken: `finish` hears whether what was
 * sent before has arrived, and not what was sent now.
 */
export const ifTaken =
  (merchant: MerchantStore, status: number, finish: (wasSentBefore: boolean) => unknown) =>
  async (failure: unknown) => {
    const config = await merchant.fetchConfig();
    if (Number(config?.visit_tool_org_configs?.visit_status) !== status) throw failure;
    // Who was asked whether to send it again, and did not want to, has sent nothing: then there is no cause.
    const isLost = failure instanceof Unanswered && failure.cause !== undefined;
    await finish(!isLost);
    return undefined;
  };
