import { operation } from '#/shell/common/operation';

export const operations = {
  getAnnualReport: operation('/external/annualReportService/annualReportService/getAnnualReport'),
};
