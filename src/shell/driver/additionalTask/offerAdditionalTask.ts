import { isEmpty } from '#/platform/functions';
import { Unanswered } from '#/shell/common/sendOnce';
import { nativeBridge } from '../nativeBridge';
import { sessionInfo } from '../session';
import { withContext } from './records';

/**
 * A service may refuse an operation until the driver has done an additional task. Then the host offers that task, with
 * the refused request in its link. A missing answer is none of its business.
 */
export function offerAdditionalTask(refusal: unknown, request: object) {
  if (refusal instanceof Unanswered) throw refusal;
  const { data } = (refusal ?? {}) as { data?: { actionContent?: string } };
  if (isEmpty(data) || typeof data !== 'object' || Object.keys(data).length === 0) return;
  const context = JSON.stringify({ ...request, ...sessionInfo.userInfo, ...sessionInfo.deviceInfo });
  nativeBridge.callNativeAdditionAlert({ ...data, actionContent: withContext(data.actionContent, context) });
}
