import type { Id } from '#/platform/navigation';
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

/** Names one of the targets. */
interface OfTarget {
  action?: string;
}

export const assessmentOperations = {
  ...summaryOperations,
  getBaseVisitDetail: operation<TargetDetail, OfTarget>(),
  getNewRebornDetail: operation<TargetDetail, OfTarget>(),
  getPoolVisitDetail: operation<TargetDetail, OfTarget>(),
  getDriverVisitDetail: operation<TargetDetail, OfTarget>(),
  getAccDetail: operation<TargetDetail, OfTarget>(),
  getExchangeCalender: operation<ExchangeWeek, void>(),
  getExchangeRecord: operation<Exchanges, void>(),
  setExchangeVisit: operation<unknown, ExchangeChoice>({ once: ['exchange_date'] }),
  getDeductionTab: operation<DeductionCategory[], void>(),
  /** The months that have deductions. */
  getCalender: operation<string[], void>(),
  getDeductionDetail: operation<Deductions, { date?: string; action: string }>(),
  getQuotaDeductionDetail: operation<
    DeductionCause[],
    { deduction_type: Id; quota_type: Id; date: string }
  >(),
};
