import type { PageParams } from '#/platform/navigation';
import type { PageRequest } from '#/shell/common/PagedList';
import type { FilterSelectResult } from '#/ui/common/filter/model/types';

/** Some rows of a list of goods, perhaps narrowed down. */
export type GoodsPageRequest = PageParams & {
  pageNum: number;
  pageSize: number;
  fromIds: string;
  filter?: FilterSelectResult['serverActive'];
  searchContent?: string;
};

/** How the check services are asked for rows: they go on after the last one that the page holds. */
export const goodsRequest = ({ pageNum, pageSize, last }: PageRequest<{ fromIds?: string }>) => ({
  pageNum,
  pageSize,
  fromIds: last?.fromIds ?? '',
});
