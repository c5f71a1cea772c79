import { operation } from '#/shell/sales/operation';
import type { Experience, PkCounts, PkDetail, PkGrowth, PkRecord } from './records';

export const personalPkOperations = {
  getUserCurrentPkList: operation<PkRecord[]>(),
  getUserClosePkList: operation<PkRecord[]>(),
  getUserClosePkAmount: operation<PkCounts>(),
  getCurrentPkById: operation<PkDetail>(),
  getClosePkById: operation<PkDetail>(),
  getUserCurrentPkAmount: operation<PkGrowth>(),
  getUserExpList: operation<Experience[]>(),
};
