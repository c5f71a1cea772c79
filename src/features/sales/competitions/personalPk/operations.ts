import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Experience, PkCounts, PkDetail, PkGrowth, PkRecord } from './records';

interface OfPk {
  id: Id | undefined;
}

/** A year and a month without a leading zero: 2021-3. */
interface OfMonth {
  month: string;
}

export const personalPkOperations = {
  getUserCurrentPkList: operation<PkRecord[], void>(),
  /** `status`: 0 all, 1 won, 2 lost, 3 drawn. */
  getUserClosePkList: operation<PkRecord[], OfMonth & { status: number }>(),
  getUserClosePkAmount: operation<PkCounts, OfMonth>(),
  getCurrentPkById: operation<PkDetail, OfPk>(),
  getClosePkById: operation<PkDetail, OfPk>(),
  getUserCurrentPkAmount: operation<PkGrowth, void>(),
  getUserExpList: operation<Experience[], void>(),
  /** The experience alone. */
  getUserExp: operation<Pick<PkGrowth, 'user_exp'>, void>(),
};
