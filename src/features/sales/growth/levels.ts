import { isEmpty } from '#/platform/functions';
import type { UserLevel } from './records';

/** The level that the user sees as his: a proposed one goes before the one that he holds. */
export function shownLevel({ draft_level_name, draft_level_title, ...held }: UserLevel) {
  const isDraft = !isEmpty(draft_level_name);
  return {
    isDraft,
    name: (isDraft && draft_level_name) || held.level_name || '-',
    title: (isDraft && draft_level_title) || held.level_title || '-',
  };
}

const number = (figure: unknown) => Number(figure) || 0;

/** How far the user is on his way to the next level, in percent. */
export function promotionProgress(level: UserLevel) {
  const points = number(level.cur_exp);
  const next = number(level.next_level_exp_require);
  // Below zero the way begins where the level does.
  const start = points < 0 || next <= 0 ? number(level.cur_level_exp_require) : 0;
  const ratio = (points - start) / (next - start) || 0;
  return Math.min(Math.max(ratio, 0), 1) * 100;
}

/** How many points he lacks. */
export const missingPoints = (level: UserLevel) =>
  Math.max(0, number(level.next_level_exp_require) - number(level.cur_exp));
