import { endAboveEdge } from '#/ui/common/layout/measures';
import { StateFlatList, type StateFlatListProps } from '#/ui/common/list/StateFlatList';
import { useKeptRows } from '#/ui/common/primitives';
import { useFresh, useRefresh } from './keepFresh';
import type { PagedList } from './PagedList';

export interface PagedListViewProps<Row, Choice, Rest = unknown>
  extends Omit<StateFlatListProps<Row>, 'adapter'> {
  list: PagedList<Row, Choice, Rest>;
  /** Whether `loadAllText` also stands below a list that comes in one answer. */
  namesEnd?: boolean;
}

/** Draws a list that a service fills, down to the phone's lower edge: pulling down loads it anew, its end asks for the next page. */
export function PagedListView<Row, Choice, Rest>(props: PagedListViewProps<Row, Choice, Rest>) {
  const { list, namesEnd, onRefresh, ...rest } = props;
  // After a failure, its end asks again for all of a whole list.
  const askAtEnd = list.isWhole ? namesEnd && list.reload : list.more;
  useFresh(list);
  const refreshAnswers = useRefresh();
  const refreshAll = () => {
    list.pull();
    return refreshAnswers();
  };
  return (
    <StateFlatList
      adapter={list.adapter}
      keyExtractor={list.keyOf}
      onRefresh={() => Promise.all([(onRefresh ?? refreshAll)(), list.ended])}
      onEndReached={askAtEnd || undefined}
      // Who has dealt with a row goes on with the next one.
      isAutoScrollToTopAfterReload={false}
      {...rest}
      contentContainerStyle={[endAboveEdge, rest.contentContainerStyle]}
      // The list replaces a row that changes, so that the others can stay as they are drawn.
      renderItem={useKeptRows(props)}
    />
  );
}
