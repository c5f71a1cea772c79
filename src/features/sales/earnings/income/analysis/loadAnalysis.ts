import type { PageRequest } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { checkGPS, currentPosition, lastPosition, type Point, roughPosition } from '#/shell/sales/position';
import { type AnalysisQuery, incomeOperations } from '../operations';
import type { AnalysedMerchant } from '../records';

const { getCompanyAnalysisInfo } = callsOf(incomeOperations);

async function here(isAsked: boolean): Promise<Point> {
  // Once a place is known, the list does without a newer one.
  if (isAsked && !lastPosition()) currentPosition().catch(checkGPS);
  const { lat = 0, lon = 0 } = await roughPosition(isAsked);
  return { lat, lon };
}

/** Loads a list of merchants with their figures, near the salesperson. */
export function analysisLoader() {
  let point: Point;
  return async (
    { pageNum, pageSize, last, isAsked }: PageRequest<AnalysedMerchant>,
    narrowed: AnalysisQuery,
  ) => {
    if (!last) point = await here(isAsked);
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
