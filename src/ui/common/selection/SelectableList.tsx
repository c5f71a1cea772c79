import { StateFlatList, type StateFlatListProps, useLoadStatus } from '../list/StateFlatList';
import type { RadioItemProps } from './RadioItem';
import { type SelectionRules, useSelectableRows } from './useSelectableRows';

interface SelectableListProps<Row>
  extends SelectionRules<Row>,
    Omit<StateFlatListProps<Row>, keyof SelectionRules<Row>> {
  /** Of every row. */
  itemStyles?: RadioItemProps['styles'];
}

/** A paged list whose rows can be chosen. */
export function SelectableList<Row>({ itemStyles, ...props }: SelectableListProps<Row>) {
  const { ref, defaultSelectedKeys, multi, allowDeselected, onSelected, ...list } = props;
  // The rows that are chosen from the start may arrive in an adapter that the page doesn't hand over again.
  useLoadStatus(props.adapter);
  const { renderItem } = useSelectableRows({
    ...props,
    rows: props.adapter.rows,
    radio: { styles: itemStyles },
  });
  return <StateFlatList {...list} renderItem={renderItem} />;
}
