import type { StyleProp } from 'react-native';
import { CommonIcon } from '../icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../primitives';
import { rowLine } from '../rowLine';
import type { TextStyle, ViewStyle } from '../theme/resolve';

export const ITEM_HEIGHT = 46;

interface ItemProps {
  label?: string | number;
  chosed?: boolean;
  /** Whether the chosen row is ticked. */
  showIconOnChose?: boolean;
  /** The text stands in the middle, with the tick right beside it. */
  centered?: boolean;
  /** A line below the row. */
  showLine?: boolean;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A row to choose from a list. */
export function Item(props: ItemProps) {
  const { label, chosed, showIconOnChose = true, centered, showLine = true, numberOfLines = 1 } = props;
  const color = chosed ? '$primary_color' : '$text_color';
  return (
    <View style={[styles.item, props.style]}>
      <View style={[styles.row, centered && styles.centered]}>
        <Text
          numberOfLines={numberOfLines}
          style={[
            styles.label,
            centered ? styles.short : styles.wide,
            { color },
            chosed && styles.chosen,
            props.textStyle,
          ]}
        >
          {label}
        </Text>
        {chosed && showIconOnChose && <CommonIcon name="ic_tick" size={14} color={color} />}
      </View>
      {showLine && <View style={rowLine} />}
    </View>
  );
}

interface TouchItemProps extends ItemProps {
  /** Gets whether the row is chosen already. */
  onPress?: (chosed: boolean) => void;
}

export function TouchItem({ onPress, ...item }: TouchItemProps) {
  return (
    <TouchableOpacity activeOpacity={0.7} onPress={() => onPress?.(item.chosed === true)}>
      <Item {...item} />
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  item: { width: '100%', backgroundColor: '$container_bg_color' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ITEM_HEIGHT,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  centered: { justifyContent: 'center' },
  label: { fontSize: '$font_size' },
  wide: { flex: 1, paddingRight: 16 },
  short: { flexShrink: 1, paddingRight: 4 },
  chosen: { fontWeight: 'bold' },
});
