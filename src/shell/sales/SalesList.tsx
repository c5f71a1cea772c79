import { PagedListView, type PagedListViewProps } from '#/shell/common/PagedListView';

/** A `PagedList` as salespeople see it. */
export const SalesList = <Row, Choice, Rest>(props: PagedListViewProps<Row, Choice, Rest>) => (
  <PagedListView emptyText="没有更多数据啦~" loadAllText="已全部加载完毕" {...props} />
);
