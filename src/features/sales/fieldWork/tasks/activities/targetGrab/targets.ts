import type { Flag } from '#/platform/numbers';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import type { GrabActivity, TakenTarget } from '../records';

export const clicks = salesClickIds.ViewGrabTask;

/** The campaign's colours. */
export const grabColors = {
  page: '#C8372D',
  poster: '#5A1612',
  brown: '#7A3B0C',
  paleBrown: 'rgba(122, 59, 12, 0.3)',
  gold: '#FFE085',
  paleGold: 'rgba(255, 224, 133, 0.15)',
};

const white = { color: colors.white };
/** Of lists that lie on the page's own colour. */
export const listStyles = { textEmpty: white, emptyLoadFailText: white };

/** States of the campaign. */
export const TAKEN = 2;
export const OVER = 3;

/** States of a target on offer. */
export const NOT_OPEN = 1;
export const OPEN = 2;
export const CLOSED = 4;

/** States of a target that was taken. */
export const RUNNING = 1;
export const MISSED = 2;
export const REACHED = 3;
export const RECEIVED = 4;

const texts: Record<string, string> = {
  [RUNNING]: '活动进行中',
  [MISSED]: '未达成目标',
  [REACHED]: '领取奖励',
  [RECEIVED]: '分享战绩',
};

export const statusOf = (target?: TakenTarget) => Number(target?.status);
export const statusText = (status?: Flag) => texts[String(status)] ?? '';

const activityStates: Record<string, string> = {
  [-1]: '未知',
  1: '未抢任务',
  [TAKEN]: '进行中',
  [OVER]: '已结束',
};

/** How far the campaign is, as the analytics service gets it. */
export function activityState({ page_status = -1, current }: GrabActivity) {
  const isReached = Number(page_status) === TAKEN && statusOf(current?.[0]) === REACHED;
  return activityStates[String(isReached ? OVER : page_status)] ?? '';
}

/** How much of its bar is filled by the places left: the last one still shows. */
export function remainingPart(remain: number, volume: number) {
  if (remain < 1) return 0;
  const part = remain > 1 && volume > 1 ? (remain - 1) / (volume - 1) : 0;
  return Math.min(part + 0.16, 1);
}
