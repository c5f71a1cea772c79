/*
 * Declares the call for the report, whose answer may lack any field.
 */
import { operation } from '#/shell/common/operation';
import type { AnnualReport } from './records';

export const operations = {
  getAnnualReport: operation<Partial<AnnualReport>, void>(
    '/external/annualReportService/annualReportService/getAnnualReport',
  ),
};
