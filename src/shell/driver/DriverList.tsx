import { PagedListView, type PagedListViewProps } from '#/shell/common/PagedListView';
import { EmptyComponents } from './widgets/EmptyComponents';

/** A `PagedList` as drivers see it, with the usual picture when it is empty. */
export function DriverList<Row, Choice, Rest>(props: PagedListViewProps<Row, Choice, Rest>) {
  return <PagedListView emptyText={<EmptyComponents />} {...props} />;
}
