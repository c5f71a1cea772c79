import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { LinearGradientView } from '../drawing/LinearGradientView';
import { CStyleSheet, ScrollView, View } from '../primitives';
import { colors } from '../theme/colors';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import type { ViewStyle } from '../theme/resolve';
import { TableBean, type TableBeanOptions } from './TableBean';

export interface TableCell<Cell> {
  /** Absent where a row is shorter than the first one. */
  item: Cell | undefined;
  /** Its column and its row, counted over the whole table. */
  x: number;
  y: number;
}

export interface TableProps<Cell> extends TableBeanOptions<Cell> {
  renderItem: (cell: TableCell<Cell>) => ReactNode;
  renderItemBoxStyle?: (cell: TableCell<Cell>) => StyleProp<ViewStyle>;
  /** Compares two rows. */
  sort?: (a: Cell[], b: Cell[]) => number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof stylesDefault>;
}

/** A grid of figures. Its first columns stay in place while the others scroll sideways. */
export function Table<Cell>(props: TableProps<Cell>) {
  const { renderItem, renderItemBoxStyle, sort, style } = props;
  const styles = useStyles(stylesDefault, props.styles);
  const table = new TableBean(props);
  if (sort) table.sort(sort);
  const { leftColumnNum } = table;

  const column = (cells: (Cell | undefined)[], x: number, boxStyle?: ViewStyle) => (
    <View key={x}>
      {cells.map((item, y) => {
        const cell = { item, x, y };
        const row = y % 2 ? styles.evenRowBox : styles.oddRowBox;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its place
          <View key={y} style={[styles.itemBox, row, boxStyle, renderItemBoxStyle?.(cell)]}>
            {renderItem(cell)}
          </View>
        );
      })}
    </View>
  );

  return (
    <View style={[styles.outBox, style]}>
      {table.transposedColumnTitle.map((cells, x) =>
        column(cells, x, x === leftColumnNum - 1 ? styles.titleBox : undefined),
      )}
      <View style={styles.rightBox}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {table.transposedRightAll.map((cells, x) =>
            column(cells, leftColumnNum + x, styles.contentItemBox),
          )}
        </ScrollView>
        {leftColumnNum > 0 && (
          <LinearGradientView
            style={styles.shadow}
            startColor="#d8d8d8"
            stopColor={colors.line}
            y1="100%"
            x2="100%"
          />
        )}
      </View>
    </View>
  );
}

export const stylesDefault = CStyleSheet.create({
  outBox: { flexDirection: 'row' },
  itemBox: {
    minWidth: 100,
    height: 44,
    paddingVertical: 4,
    paddingHorizontal: 5,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Counted from 1.
  oddRowBox: { backgroundColor: '$page_bg_color' },
  evenRowBox: { backgroundColor: '$container_bg_color' },
  /** The cells of the last column that stays, and all that scroll. */
  titleBox: {},
  contentItemBox: {},
  rightBox: { flexDirection: 'row', flexShrink: 1 },
  shadow: {
    position: 'absolute',
    width: 4,
    height: '100%',
    opacity: 0.2,
    // Its light grey darkens a dark table too.
    mixBlendMode: 'multiply',
    pointerEvents: 'none',
  },
});
