import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';

const { V2_API } = apiConstant;

/** One figure of a driver's work, with what it is made of. */
export interface WorkReportIndex {
  header?: {
    /** 1 to 9 chooses the icon. */
    imageType?: number;
    indexName?: string;
    indexTimes?: string;
  };
  quotas?: { data?: (ServerActionFields & { name?: string; current?: string })[] };
  detail?: { operationCountName?: string; count?: string; averageTimeName?: string; averageTime?: string };
}

export const operations = {
  getEfficiencyList: operation<{ indexList?: WorkReportIndex[] }, PageParams>(
    `${V2_API}/driverWorkReportService/driverWorkReportService/queryWorkReport`,
  ),
};
