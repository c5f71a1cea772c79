import type { PageRequest } from '#/shell/common/PagedList';

/** How the check services are asked for rows: they go on after the last one that the page holds. */
export const goodsRequest = ({ pageNum, pageSize, last }: PageRequest<{ fromIds?: string }>) => ({
  pageNum,
  pageSize,
  fromIds: last?.fromIds ?? '',
});
