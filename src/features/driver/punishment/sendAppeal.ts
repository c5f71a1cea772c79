import { Unanswered } from '#/shell/common/sendOnce';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { operations } from './operations';
import type { Appeal } from './records';

const { getAppeal } = callsOf(operations);

/** Sends an appeal, or that the driver gives it up, and tells him how it went. */
export async function sendAppeal(appeal: Appeal, action: '申诉' | '认罚') {
  try {
    await getAppeal(appeal);
  } catch (failure) {
    if (!(failure instanceof Unanswered)) nativeBridge.showToast(`${action}失败，请稍后再试`);
    throw failure;
  }
  nativeBridge.showToast(`${action}成功`);
}
