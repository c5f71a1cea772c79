/*
 * Draws a table as columns side by side, each a stack of a header and one cell per row. Fixed
 * columns are drawn first and outside the scroll view, so they stay while the others move. Nothing
 * ties the cells of a row together across columns: they line up only because headers and cells
 * share one height. A column's `render` may replace a cell's content, restyle it or leave it
 * alone.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  type ColorValue,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { type StyleOverrides, type Theme, useStyles, useTheme } from '../common/theme/plainStyles';

interface CellLook {
  cellStyle?: StyleProp<ViewStyle>;
  cellTextStyle?: StyleProp<TextStyle>;
  /**
   * One colour for both visible sides of the triangle. It replaces the colour that the row's place
   * would give.
   */
  rankStyle?: { borderColor?: ColorValue };
  rankTextStyle?: StyleProp<TextStyle>;
}

export interface TableColumn<Row> {
  /** An element takes the place of the whole header cell. */
  title: string | ReactElement;
  /**
   * Also the column's React key, so two columns of a table can't share a field.
   */
  dataIndex: keyof Row & string;
  width?: number;
  /** Stays at the left while the others scroll. */
  fixed?: boolean;
  /** So many rows carry their place as a mark. */
  rank?: number;
  /** A cell's content, or changes to how its value is drawn. */
  // biome-ignore lint/suspicious/noConfusingVoidType: a function that returns nothing leaves the cell as it is
  render?: (value: Row[keyof Row & string], index: number, row: Row) => ReactElement | CellLook | void;
}

interface TableProps<Row> {
  columns?: readonly TableColumn<Row>[];
  dataSource?: readonly Row[];
  /** The field that tells rows apart. */
  rowKey?: string;
  /** Whether the columns that aren't fixed scroll, and whether sideways. */
  scrollView?: boolean;
  /**
   * Has an effect only while `scrollView` is true.
   */
  horizontal?: boolean;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A table of cells of one size, column by column. */
export function Table<Row extends object>(props: TableProps<Row>) {
  const { columns = [], dataSource = [], rowKey = 'id', scrollView = true, horizontal = true } = props;
  const theme = useTheme();
  const styles = useStyles(createStyles, props.styles);
  // By place: the first row takes the first colour, and rows from the fifth on share the last.
  const rankColors = [
    theme.$global_base,
    theme.$global_base_1,
    theme.$global_base_2,
    theme.$global_base_3,
    theme.$global_base_4,
  ];

  const cell = ({ dataIndex, width, rank = 0, render }: TableColumn<Row>, row: Row, index: number) => {
    const value = row[dataIndex];
    const rendered = render?.(value, index, row);
    // A row without the key field falls back to its index. An id of 0 counts as present and gives
    // "0".
    const key = String(row[rowKey as keyof Row] ?? index);
    // False without a width, which a style list ignores, so the 100 of `createStyles` stays.
    const size = width !== undefined && { width };
    // Asked before the result is read as a look, since an element is an object too. Such a cell
    // gets neither the value nor the rank mark.
    if (isValidElement(rendered)) {
      return (
        <View key={key} style={[styles.cell, size]}>
          {rendered}
        </View>
      );
    }
    const look: CellLook = rendered ?? {};
    // At index 7 this takes the smaller of 7 and 4, so the last colour.
    const borderColor = look.rankStyle?.borderColor ?? rankColors[Math.min(index, rankColors.length - 1)];
    return (
      <View key={key} style={[styles.cell, size, look.cellStyle]}>
        <Text numberOfLines={2} style={[styles.cellText, look.cellTextStyle]}>
          {value as ReactNode}
        </Text>
        {index < rank && (
          <View style={[styles.rank, { borderBottomColor: borderColor, borderRightColor: borderColor }]}>
            <Text style={[styles.rankText, look.rankTextStyle]}>{index + 1}</Text>
          </View>
        )}
      </View>
    );
  };
  // Header and cells take the same `width`, or the column would be ragged. A title that is an
  // element gets no size here and has to bring the 49 points of height that keep its column level
  // with the others.
  const draw = (column: TableColumn<Row>, position: number) => (
    <View key={column.dataIndex} style={[styles.column, position === 0 && styles.firstCell]}>
      {typeof column.title === 'string' ? (
        <View style={[styles.header, column.width !== undefined && { width: column.width }]}>
          <Text style={styles.headerText}>{column.title}</Text>
        </View>
      ) : (
        column.title
      )}
      {dataSource.map((row, index) => cell(column, row, index))}
    </View>
  );

  const fixed = columns.filter(column => column.fixed);
  // Positions go on after the fixed columns, since only position 0 draws the table's left border.
  // With one fixed column the first of these is at 1; with none it is at 0 and gets the border.
  const others = columns
    .filter(column => !column.fixed)
    .map((column, index) => draw(column, fixed.length + index));
  // A scroll view that isn't horizontal stacks its children, hence the row around the columns in
  // that case.
  return (
    <View style={styles.wrapper}>
      {fixed.map(draw)}
      {scrollView ? (
        <ScrollView horizontal={horizontal} showsHorizontalScrollIndicator={false} style={own.scroll}>
          {horizontal ? others : <View style={own.row}>{others}</View>}
        </ScrollView>
      ) : (
        others
      )}
    </View>
  );
}

const createStyles = (theme: Theme) => {
  // Shared by headers and cells; a change of height here moves both together.
  const cell: ViewStyle = {
    width: 100,
    height: 49,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: theme.$border_color_secondary,
  };
  return StyleSheet.create({
    wrapper: {
      flexDirection: 'row',
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: theme.$border_color_secondary,
      backgroundColor: theme.$fill_base,
    },
    column: {},
    header: { ...cell, backgroundColor: theme.$fill_body },
    headerText: { fontSize: theme.$font_size_base, fontWeight: 'bold', color: theme.$color_text_base },
    cell,
    cellText: { fontSize: theme.$font_size_sm, color: theme.$color_text_base },
    firstCell: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: theme.$border_color_secondary },
    /** Two transparent sides of a box without content leave a triangle. */
    rank: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: 0,
      height: 0,
      borderWidth: 10,
      borderTopColor: 'transparent',
      borderLeftColor: 'transparent',
    },
    rankText: {
      position: 'absolute',
      left: 3,
      top: -2,
      width: 12,
      height: 12,
      fontSize: 10,
      lineHeight: 12,
      color: theme.$color_reverse,
    },
  });
};

const own = StyleSheet.create({ scroll: { flexShrink: 1 }, row: { flexDirection: 'row' } });
