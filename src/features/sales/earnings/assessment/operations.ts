import { operation } from '#/shell/sales/operation';
import type { ExchangeChoice } from './exchange/askExchange';
import type {
  DeductionCategory,
  DeductionCause,
  Deductions,
  Exchanges,
  ExchangeWeek,
  TargetDetail,
} from './records';
import { summaryOperations } from './shared/operations';

export const assessmentOperations = {
  ...summaryOperations,
  // The targets, by an `action` that names one of them.
  getBaseVisitDetail: operation<TargetDetail>(),
  getNewRebornDetail: operation<TargetDetail>(),
  getPoolVisitDetail: operation<TargetDetail>(),
  getDriverVisitDetail: operation<TargetDetail>(),
  getAccDetail: operation<TargetDetail>(),
  getExchangeCalender: operation<ExchangeWeek>(),
  getExchangeRecord: operation<Exchanges>(),
  setExchangeVisit: operation<unknown, ExchangeChoice>({ once: true }),
  getDeductionTab: operation<DeductionCategory[]>(),
  /** The months that have deductions. */
  getCalender: operation<string[]>(),
  getDeductionDetail: operation<Deductions>(),
  getQuotaDeductionDetail: operation<DeductionCause[]>(),
};
