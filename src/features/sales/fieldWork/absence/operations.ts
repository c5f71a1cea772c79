import { operation } from '#/shell/sales/operation';
import type { Absence, ReportConfig } from './records';

export const absenceOperations = {
  getReportConfig: operation<ReportConfig, void>(),
  submitReport: operation<unknown, { reason?: string; from_dt?: string; to_dt?: string; memo?: string }>({
    once: ['from_dt'],
  }),
  getReportList: operation<
    Absence[],
    { reason?: string; check_status?: string; mode: 1; page: number; size: number }
  >(),
};
