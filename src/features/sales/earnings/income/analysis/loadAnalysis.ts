import type { PageRequest } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { checkGPS, currentPosition, type Point } from '#/shell/sales/position';
import { incomeOperations } from '../operations';
import type { AnalysedMerchant } from '../records';

const { getCompanyAnalysisInfo } = callsOf(incomeOperations);

async function here(): Promise<Point> {
  try {
    const { lat, lon } = await currentPosition();
    return { lat, lon };
  } catch (failure) {
    checkGPS(failure);
    return { lat: 0, lon: 0 };
  }
}

/** Loads a list of merchants with their figures. Each first page looks anew where the salesperson is. */
export function analysisLoader() {
  let point: Point;
  return async ({ pageNum, pageSize, last }: PageRequest<AnalysedMerchant>, narrowed: object) => {
    if (!last) point = await here();
    const answer = await getCompanyAnalysisInfo({
      ...narrowed,
      page_num: pageNum,
      page_size: pageSize,
      point,
    });
    return answer.companies;
  };
}

export const analysisPaging = {
  pageSize: 12,
  idOf: ({ base_info }: AnalysedMerchant) => base_info?.company_id,
};
