import { isEmpty } from '#/platform/functions';
import type { Figure, Flag } from '#/platform/numbers';
import { clamp } from '#/platform/numbers';

/** The salary level that a user holds, and the one that is proposed for him. */
export interface UserLevel {
  level_name?: string;
  level_title?: string;
  /** Until a proposed change is in force. */
  draft_level_name?: string;
  draft_level_title?: string;
  /** His points, which may be negative. */
  cur_exp?: Figure;
  /** The points at which this level begins, and the next one. */
  cur_level_exp_require?: Figure;
  next_level_exp_require?: Figure;
  next_level_name?: string;
  /** 1 when levels change this month. */
  is_promotion_month?: Flag;
}

/** What the service tells of the signed-in user. */
export interface UserInfo {
  user_info?: { sales_name?: string; head_img?: string };
  level_info?: UserLevel;
  /** 1 when he may look at how he can grow. */
  level_open?: Flag;
}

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
const known = (figure?: Figure) => (isEmpty(figure) ? Number.NaN : Number(figure));

/** How far the user is on his way to the next level, in percent: 0 when a figure is missing. */
export function promotionProgress(level: UserLevel) {
  const points = known(level.cur_exp);
  const next = known(level.next_level_exp_require);
  // Below zero the way begins where the level does.
  const start = points < 0 || next <= 0 ? known(level.cur_level_exp_require) : 0;
  const ratio = (points - start) / (next - start) || 0;
  return clamp(ratio, 0, 1) * 100;
}

/** How many points he lacks. */
export const missingPoints = (level: UserLevel) =>
  Math.max(0, number(level.next_level_exp_require) - number(level.cur_exp));
