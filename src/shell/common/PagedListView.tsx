import { useEffect } from 'react';
import { on } from '#/platform/events';
import { StateFlatList, type StateFlatListProps } from '#/ui/common/list';
import { useKeptRows } from '#/ui/common/primitives';
import type { PagedList } from './PagedList';

export interface PagedListViewProps<Row, Choice> extends Omit<StateFlatListProps<Row>, 'adapter'> {
  list: PagedList<Row, Choice>;
}

/** Draws a list that a service fills: pulling down loads it anew, its end asks for the next page. */
export function PagedListView<Row, Choice>(props: PagedListViewProps<Row, Choice>) {
  const { list, ...rest } = props;
  useEffect(() => on('SIGNED_IN', list.signedIn), [list]);
  return (
    <StateFlatList
      adapter={list.adapter}
      onRefresh={list.refresh}
      onEndReached={list.isWhole ? undefined : list.more}
      // Who has dealt with a row goes on with the next one.
      isAutoScrollToTopAfterReload={false}
      // Otherwise the first press after typing does no more than close the keyboard.
      keyboardShouldPersistTaps="handled"
      // Otherwise an iPhone's keyboard covers the fields of the lower rows.
      automaticallyAdjustKeyboardInsets
      {...rest}
      // The list replaces a row that changes, so that the others can stay as they are drawn.
      renderItem={useKeptRows(props)}
    />
  );
}
