import { useEffect } from 'react';
import type { StyleProp } from 'react-native';
import { FlatList, type FlatListProps } from '../primitives';
import type { ViewStyle } from '../theme/resolve';
import { type SelectionRules, useSelectableRows } from './useSelectableRows';

interface SelectListProps<Row>
  extends SelectionRules<Row>,
    Omit<FlatListProps<Row>, keyof SelectionRules<Row> | 'data'> {
  data?: readonly Row[];
  styles?: { itemStyle?: StyleProp<ViewStyle>; iconWrapperStyle?: StyleProp<ViewStyle> };
}

/** A plain list whose rows can be chosen. What is chosen from the start is reported too. */
export function SelectList<Row>({ styles, ...props }: SelectListProps<Row>) {
  const { ref, data = [], defaultSelectedKeys, multi, allowDeselected, onSelected, ...list } = props;
  const { renderItem, selection } = useSelectableRows({
    ...props,
    rows: data,
    radio: { style: styles?.itemStyle, styles: { iconBox: styles?.iconWrapperStyle } },
  });
  const hasRows = data.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: later changes are reported by the presses that make them
  useEffect(() => {
    if (hasRows) onSelected?.(selection);
  }, [hasRows]);
  return <FlatList {...list} data={data} renderItem={renderItem} />;
}
