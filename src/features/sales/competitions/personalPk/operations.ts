import { operation } from '#/shell/sales/operation';
import { leagueOperations, type OfLeague } from '../league/shared/leagueOf';
import type { Experience, Leagues, PkCounts, PkDetail, PkGrowth, PkRecord } from './records';

export const personalPkOperations = {
  getUserCurrentPkList: operation<PkRecord[]>(),
  getUserClosePkList: operation<PkRecord[]>(),
  getUserClosePkAmount: operation<PkCounts>(),
  getCurrentPkById: operation<PkDetail>(),
  getClosePkById: operation<PkDetail>(),
  getUserCurrentPkAmount: operation<PkGrowth>(),
  getUserExpList: operation<Experience[]>(),
  ...leagueOperations({ getMatchList: operation<Leagues, OfLeague>() }),
};
