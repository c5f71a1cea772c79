import type { Figure } from '#/platform/numbers';

export interface PerformanceQuery {
  date_type?: number;
  /** The kind of merchants, for managers. */
  pool_type?: number;
  /** How much is sold, for salespeople. */
  amount_type?: number;
}

export type Performance = Partial<Record<string, Figure>>;

/** How many communities have come and gone. */
export interface ChangeFigures {
  newIncreasedNum?: Figure;
  dropOutNum?: Figure;
}
