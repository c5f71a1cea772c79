/*
 * Lays out items in rows of equally wide cells. `gridRows` turns the number of items into rows of
 * indexes, and `cell` draws each index as an empty place, a plain view or something to press. The
 * gaps are margins of the cells, left out in the first row and the last column.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { keepsPress } from '#/platform/ui/touches';
import { gridRows } from '#/ui/base/core/gridRows';
import { CStyleSheet, TouchableOpacity, View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

export interface GridProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  columns?: number;
  verticalSpace?: number;
  horizontalSpace?: number;
  /** Drawn under the rows. */
  content?: ReactNode;
  onPress?: (item: Item, index: number) => void;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

/** Rows of equally wide cells. */
export function Grid<Item>({
  data,
  renderItem,
  columns = 4,
  verticalSpace = 12,
  horizontalSpace = 12,
  content,
  onPress,
  style,
  itemStyle,
}: GridProps<Item>) {
  const cell = (index: number) => {
    // With 4 columns, index 3 gets no right margin as 4 % 4 is 0, and index 4 gets the top margin
    // as it begins the second row.
    const space = {
      flex: 1,
      marginTop: index < columns ? 0 : verticalSpace,
      marginRight: (index + 1) % columns ? horizontalSpace : 0,
    };
    // Indexes past the data fill up a short last row, so that its items stay as wide as a column.
    if (index >= data.length) return <View key={index} style={space} />;
    const shown = renderItem(data[index], index);
    // `space` comes last, so `itemStyle` can't replace the flex and margins that keep the columns
    // in line.
    const look = [styles.cell, itemStyle, space];
    if (!onPress)
      return (
        <View key={index} {...keepsPress} style={look}>
          {shown}
        </View>
      );
    return (
      <TouchableOpacity
        key={index}
        activeOpacity={1}
        style={look}
        onPress={() => onPress(data[index], index)}
      >
        {shown}
      </TouchableOpacity>
    );
  };

  return (
    <View style={[styles.grid, style]}>
      {gridRows(data.length, columns).map(row => (
        <View key={row[0]} style={styles.row}>
          {row.map(cell)}
        </View>
      ))}
      {content}
    </View>
  );
}

const styles = CStyleSheet.create({
  grid: { paddingHorizontal: 16, paddingVertical: 12, backgroundColor: '$container_bg_color' },
  row: { flexDirection: 'row' },
  cell: { backgroundColor: '$container_bg_color' },
});
