import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { SortDetailAnswer, SortFilterAnswer, SortShortageEntry } from './records';

const SORTING = `${apiConstant.V2_API}/monitorCheckLackService/monitorCheckLackService`;

export const sortingOperations = {
  getSortFliterData: operation<SortFilterAnswer>(`${SORTING}/selectorList`),
  getLackList: operation<{ lackList?: SortShortageEntry[] }>(`${SORTING}/lackList`),
  getSortDetail: operation<SortDetailAnswer>(`${SORTING}/sortingDetailList`),
  monitorApproval: operation<void>(`${SORTING}/submitAudit`, { once: true }),
};
