import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { SortDetailAnswer, SortFilterAnswer, SortShortageEntry } from './records';

const SORTING = `${apiConstant.V2_API}/monitorCheckLackService/monitorCheckLackService`;

export const sortingOperations = {
  getSortFliterData: operation<SortFilterAnswer, PageParams>(`${SORTING}/selectorList`),
  getLackList: operation<
    { lackList?: SortShortageEntry[] },
    PageParams & { filter: string; pageNum: number; pageSize: number }
  >(`${SORTING}/lackList`),
  getSortDetail: operation<SortDetailAnswer, PageParams>(`${SORTING}/sortingDetailList`),
  monitorApproval: operation<void, PageParams>(`${SORTING}/submitAudit`, { once: cardIds }),
};
