import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const operations = {
  getEfficiencyList: operation(`${V2_API}/driverWorkReportService/driverWorkReportService/queryWorkReport`),
};
