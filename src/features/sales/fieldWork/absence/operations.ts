import { operation } from '#/shell/sales/operation';
import type { Absence, ReportConfig } from './records';

export const absenceOperations = {
  getReportConfig: operation<ReportConfig>(),
  submitReport: operation(),
  getReportList: operation<Absence[]>(),
};
