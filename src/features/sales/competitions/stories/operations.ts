/*
 * Declares the two story calls, neither of which takes an argument, with the types of their
 * answers; the pages turn them into functions with callsOf.
 */
import type { Flag } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { HalfYear } from './halfYear/halfYearStory';
import type { YearFigures } from './year/yearStory';

export interface YearReport {
  /** 0 when there is a report. */
  is_new?: Flag;
  /** Why there is none. */
  is_new_mes?: string;
  info?: YearFigures;
}

export const storyOperations = {
  getBdYearData: operation<YearReport, void>(),
  getHalfYearSummary: operation<HalfYear, void>(),
};
