/*
 * Draws a wrapping grid of pressable cells, each with a bold figure above its title. Two exported
 * components feed one private grid: the first takes items that carry a key, the second takes
 * records of any shape and is told which fields to read. Both turn their data into the same plain
 * list of title, value and style. The grid knows a cell just by its index, so each wrapper looks
 * its own item up again when a press comes back.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { CStyleSheet, FittingText, Text, TouchableOpacity, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import type { TextStyle, ViewStyle } from '../../common/theme/resolve';

/**
 * These come after the built-in styles and so win over them; itemStyle also follows the computed
 * width and can replace it.
 */
interface FigureStyles {
  wrapStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

interface FiguresProps extends FigureStyles {
  figures: readonly { title?: ReactNode; value?: ReactNode; valueStyle?: StyleProp<TextStyle> }[];
  /** Figures in a row. */
  colums?: number | string;
  onPress: (index: number) => void;
}

/** Bold figures above their names, which end a data card. */
function Figures({ figures, colums = 3, onPress, ...props }: FiguresProps) {
  // Rounded down, else the last figure of a row may not fit in.
  const width = `${Math.floor(10_000 / Number.parseInt(`${colums}`, 10)) / 100}%` as const;
  // Three columns give 33.33%, so a full row takes 99.99%; six give 16.66% and 99.96%. The count
  // is parsed as a whole number, so the string "4" works like 4 and gives 25%.
  return (
    <View style={[styles.wrap, props.wrapStyle]}>
      {figures.map(({ title, value, valueStyle }, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: two figures may read alike
          key={index}
          activeOpacity={1}
          style={[styles.cell, { width }, props.itemStyle]}
          onPress={() => onPress(index)}
        >
          <View style={styles.valueBox}>
            {isValidElement(value) ? (
              value
            ) : (
              <FittingText style={[styles.value, valueStyle]}>{value}</FittingText>
            )}
          </View>
          <Text numberOfLines={2} style={[styles.title, props.titleStyle]}>
            {title}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

interface TabInfoItem {
  key: string | number;
  /** An element is drawn as it is. */
  value?: string | number | ReactElement;
  title?: string;
}

interface TabInfoProps extends FigureStyles {
  tabs?: readonly TabInfoItem[];
  colums?: number | string;
  /**
   * Shared by all the tabs, but without effect on a value that is an element.
   */
  valueStyle?: StyleProp<TextStyle>;
  onPress?: (key: TabInfoItem['key'], item: TabInfoItem) => void;
}

/** Figures under keys. */
export const TabInfo = ({ tabs = [], valueStyle, onPress, ...props }: TabInfoProps) => (
  <Figures
    {...props}
    figures={tabs.map(({ title, value }) => ({ title, value, valueStyle }))}
    onPress={index => {
      // The grid draws tabs in their given order, so its index is also the place in this array.
      // The caller gets a new object with these three fields, not the item it passed in.
      const { key, value, title } = tabs[index];
      onPress?.(key, { key, value, title });
    }}
  />
);

export interface QuotaFlexWrapTabProps<Item extends object> extends FigureStyles {
  data?: readonly Item[];
  /** The fields that hold a figure and its name. */
  titleKey: keyof Item;
  /**
   * The field has to hold something React can draw, as the cast below checks nothing at run time.
   */
  valueKey: keyof Item;
  colums?: number | string;
  /**
   * A function is called for each record on every render, so it can colour a figure by its value.
   */
  valueStyle?: StyleProp<TextStyle> | ((item: Item, index: number) => StyleProp<TextStyle>);
  onPress?: (item: Item, index: number) => void;
}

/** Figures of any records. */
export function QuotaFlexWrapTab<Item extends object>(props: QuotaFlexWrapTabProps<Item>) {
  const { data = [], titleKey, valueKey, valueStyle, onPress, ...rest } = props;
  return (
    <Figures
      {...rest}
      figures={data.map((item, index) => ({
        title: item[titleKey] as ReactNode,
        value: item[valueKey] as ReactNode,
        valueStyle: typeof valueStyle === 'function' ? valueStyle(item, index) : valueStyle,
      }))}
      onPress={index => onPress?.(data[index], index)}
    />
  );
}

const styles = CStyleSheet.create({
  wrap: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingTop: 16,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: colors.white,
  },
  cell: { alignItems: 'center', marginBottom: 16, paddingHorizontal: 5 },
  // A figure that had to shrink stays level with its neighbours.
  valueBox: { width: '100%', minHeight: 24, marginBottom: 8, justifyContent: 'flex-end' },
  value: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  title: { fontSize: 12, textAlign: 'center', color: colors.grey },
});
