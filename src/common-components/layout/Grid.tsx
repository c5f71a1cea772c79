/*
 * Cuts a flat list into rows and gives each cell an equal share of the width. The first index of
 * each row is worked out from the data, and `cell` then draws `columns` places from there, which
 * may run past the end of the list. Empty data gives no rows, only `content`.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { CStyleSheet, TouchableOpacity, View } from '../primitives';
import type { ViewStyle } from '../theme';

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
  // Five items in four columns give the starts 0 and 4.
  const rowStarts = data.map((_, index) => index).filter(index => index % columns === 0);

  const cell = (index: number) => {
    // Gaps lie only between cells: of four columns, index 3 has no right margin as (3 + 1) % 4 is
    // 0, and index 4 is the first with a top margin.
    const space = {
      flex: 1,
      marginTop: index < columns ? 0 : verticalSpace,
      marginRight: (index + 1) % columns ? horizontalSpace : 0,
    };
    // The last row is filled up, so that its cells are as wide as the others.
    if (index >= data.length) return <View key={index} style={space} />;
    // `space` comes last, so `itemStyle` can't change a cell's width or gaps.
    return (
      <TouchableOpacity
        key={index}
        activeOpacity={1}
        style={[styles.cell, itemStyle, space]}
        onPress={() => onPress?.(data[index], index)}
      >
        {renderItem(data[index], index)}
      </TouchableOpacity>
    );
  };

  return (
    <View style={[styles.grid, style]}>
      {rowStarts.map(start => (
        <View key={start} style={styles.row}>
          {Array.from({ length: columns }, (_, column) => cell(start + column))}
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
