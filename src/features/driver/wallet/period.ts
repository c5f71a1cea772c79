import type { PagedList } from '#/shell/common/PagedList';
import type { PeriodFields } from './records';

/** The period that the driver has chosen, by its first second. Until then the link that led here says which. */
export interface PeriodChoice {
  timestamp?: number;
}

/** What is known of the shown period. Another one can also be chosen while, or because, this one can't be had. */
export function periodOf<Row, Answer extends PeriodFields>(list: PagedList<Row, PeriodChoice, Answer>) {
  const { rest, lastRest, choice } = list;
  const unknown: PeriodFields = {
    ...lastRest,
    times: choice?.timestamp,
    rightStrOne: undefined,
    rightStrTwo: undefined,
  };
  return rest ?? unknown;
}
