/*
 * Draws rows of texts through `Table` and gives it a comparison that follows the header pressed
 * last. A press stores the column and direction; the next render takes the reader that the
 * column's header names, turns each cell of that column into a number and compares those. Column
 * widths are worked out here too, from the width that the layout really granted.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { isEmpty } from '#/platform/functions';
import { DEVICE_WIDTH } from '../layout/measures';
import { CStyleSheet, Text, TouchableOpacity, View } from '../primitives';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import { SortMark, type SortStatus } from './SortMark';
import { Table, type TableCell, type TableProps } from './Table';

interface SortableCell {
  content?: string | number;
  /** In the first row: lets the user sort by this column. */
  sort_type?: string;
}

/**
 * Leaves out the props that this component sets on `Table` itself; the others are handed through.
 */
interface SortableTableProps extends Omit<TableProps<SortableCell>, 'renderItem' | 'sort' | 'styles'> {
  /** At most; in a narrower page the table is as wide as that. */
  width?: number;
  /** So many columns share the width. Up to four do so by themselves. */
  columns?: number;
  /** Of the texts. */
  styles?: StyleOverrides<typeof stylesDefault>;
}

/** How a column is sorted: the number that a text counts. */
const readers: Record<string, ((content: string | number) => number) | undefined> = {
  number: Number,
  // Milliseconds, so that later dates are larger. A text that isn't a date gives NaN, which
  // `place` puts last.
  date: content => dayjs(content).valueOf(),
};

/** Texts under headers that sort them when pressed. */
export function SortableTable(props: SortableTableProps) {
  const {
    data,
    width = DEVICE_WIDTH,
    columns,
    leftColumnNum = 0,
    renderItemBoxStyle,
    style,
    ...rest
  } = props;
  const styles = useStyles(stylesDefault, props.styles);
  // No header has column -1, so no reader is found and all rows tie until the first press.
  const [sorted, setSorted] = useState<{ column: number; status: SortStatus }>({
    column: -1,
    status: 'default',
  });
  // Begins with the wished width and is corrected by the layout: where 400 is asked for but only
  // 300 granted, four columns get 75 each instead of 100.
  const [room, setRoom] = useState(width);
  // Has to stay below the hooks, which must run in the same order even while there are no data.
  if (!data?.length) return null;

  const [header] = data;
  // 0 means that the columns don't share: five headers without `columns` keep the widths that
  // `Table` gives them.
  const sharing = columns || (header.length <= 4 ? header.length : 0);
  const read = readers[header[sorted.column]?.sort_type ?? ''];

  /** Small comes first. A cell without a value comes last in both directions. */
  const place = (row: SortableCell[]) => {
    const content = row[sorted.column]?.content;
    // Comes before `read`, since `Number` would turn a blank text into 0 and sort it among real
    // values. Two rows without a value give Infinity - Infinity, which is NaN; the `|| 0` in
    // `sort` makes that a tie.
    if (!read || isEmpty(content)) return Number.POSITIVE_INFINITY;
    // Negated for "largest first": 3 and 10 become -3 and -10, and 10 leads. Infinity is returned
    // without the sign, which is why missing values don't jump to the top.
    const value = sorted.status === 'sortUp' ? -read(content) : read(content);
    return Number.isNaN(value) ? Number.POSITIVE_INFINITY : value;
  };

  // Row 0 holds the headers. Only a header whose `sort_type` has a reader shows a mark, and
  // columns other than the sorted one show it as "default".
  const renderItem = ({ item, x, y }: TableCell<SortableCell>) => {
    const content = item?.content ?? '';
    if (y > 0) return <Text style={x === 0 ? styles.textTitleLeft : styles.textContent}>{content}</Text>;
    return (
      <TouchableOpacity
        activeOpacity={1}
        hitSlop={5}
        style={[styles.sortTitleBox, x > 0 && { justifyContent: 'flex-end' }]}
        onPress={() =>
          setSorted(({ status }) => ({ column: x, status: status === 'sortUp' ? 'sortDown' : 'sortUp' }))
        }
      >
        <Text style={styles.texTitleTop}>{content}</Text>
        {item?.sort_type && readers[item.sort_type] && (
          <SortMark style={styles.sortMark} status={x === sorted.column ? sorted.status : 'default'} />
        )}
      </TouchableOpacity>
    );
  };

  // `styles` must follow the spread: `rest` still holds the caller's text styles, which are not
  // meant for `Table`. The `minWidth` of 0 lets shared columns become as narrow as their part. The
  // caller's box style comes last and so wins over those set here.
  return (
    <View
      style={[{ width, maxWidth: '100%' }, style]}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
    >
      <Table
        {...rest}
        data={data}
        leftColumnNum={leftColumnNum}
        styles={sharing ? { itemBox: { minWidth: 0, width: room / sharing } } : undefined}
        renderItem={renderItem}
        renderItemBoxStyle={cell => [
          boxStyles.cell,
          cell.x === 0 && boxStyles.first,
          cell.y === 0 && boxStyles.header,
          renderItemBoxStyle?.(cell),
        ]}
        sort={(a, b) => place(a) - place(b) || 0}
      />
    </View>
  );
}

const stylesDefault = CStyleSheet.create({
  textTitleLeft: { fontWeight: 'bold', color: '$text_color', fontSize: '$font_size_hint' },
  textContent: { color: '$text_color', fontSize: '$font_size_hint' },
  texTitleTop: { flexShrink: 1, color: '$text_color_secondary', fontSize: '$font_size_tag' },
  sortTitleBox: { alignSelf: 'stretch', flex: 1, flexDirection: 'row', alignItems: 'center' },
  sortMark: { marginLeft: 6 },
});

/**
 * Applied in this order, so a header's background replaces that of the cell, and the first
 * column's alignment replaces the right-hand one.
 */
const boxStyles = CStyleSheet.create({
  cell: {
    justifyContent: 'flex-end',
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  first: { justifyContent: 'flex-start' },
  header: { backgroundColor: '$page_bg_color' },
});
