/*
 * Types the answers of the personal PK calls: current and closed records, their counts, experience
 * and leagues.
 */
import { operation } from '#/shell/sales/operation';
import type { Experience, Leagues, PkCounts, PkRecord } from './records';

export const personalPkOperations = {
  getUserCurrentPkList: operation<PkRecord[]>(),
  getUserClosePkList: operation<PkRecord[]>(),
  getUserClosePkAmount: operation<PkCounts>(),
  getUserExpList: operation<Experience[]>(),
  getMatchList: operation<Leagues>(),
};
