import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { AnnualReport } from './records';

export const operations = {
  getAnnualReport: operation<Partial<AnnualReport>, void>(
    `${apiConstant.EXTERNAL}/annualReportService/annualReportService/getAnnualReport`,
  ),
};
