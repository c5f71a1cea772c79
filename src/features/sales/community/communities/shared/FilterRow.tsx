/*
 * Draws a row with a text on the left and, if there is something to choose, a button for the
 * filter on the right. It holds no state: the parent tells whether the filter is open and handles
 * the press.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  text: string;
  isOpen: boolean;
  /** Whether something is chosen in the filter. */
  isFiltered: boolean;
  /** Missing where there is nothing to choose. */
  onPress?: () => void;
}

/** Tells how many rows there are, and opens their filter. */
export function FilterRow({ text, isOpen, isFiltered, onPress }: Props) {
  // Blue marks an open filter as well as a chosen one, while the arrow follows isOpen alone. A
  // closed filter with a choice is thus blue with ic_spread.
  const isBlue = isOpen || isFiltered;
  return (
    <View style={styles.row}>
      <Text style={styles.count}>{text}</Text>
      {onPress && (
        <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.filter} onPress={onPress}>
          <Text style={[styles.text, isBlue && styles.blue]}>筛选</Text>
          <CommonIcon
            name={isOpen ? 'ic_fold' : 'ic_spread'}
            size={8}
            color={isBlue ? colors.blue : colors.ink}
          />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The count takes the free width and so pushes the button to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    backgroundColor: colors.ground,
  },
  count: { flex: 1, fontSize: 12, color: colors.grey },
  filter: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 14, color: colors.ink },
  blue: { color: colors.blue },
});
