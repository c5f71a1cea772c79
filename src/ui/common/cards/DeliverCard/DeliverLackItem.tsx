/*
 * Draws a tinted, pressable box with a bold title, a description below it and an arrow at the
 * right. Without data it draws nothing, so a parent can render it unconditionally, as DeliverCard
 * does.
 */
import type { StyleProp } from 'react-native';
import { CommonIcon } from '../../icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitives';
import type { StyleOverrides } from '../../theme/mergeStyles';
import { useStyles } from '../../theme/Provider';
import type { ViewStyle } from '../../theme/resolve';

export interface DeliverLack {
  title?: string;
  /**
   * Its line is rendered even when there is no text for it.
   */
  desc?: string;
  /** False draws none. */
  arrow?: boolean;
}

const defaults = CStyleSheet.create({
  wrap: { marginTop: 8, marginHorizontal: 16 },
  innerWrap: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 6,
    backgroundColor: '$supplementary_colorTwo | 26',
  },
  texts: { flex: 1 },
  title: {
    marginBottom: 4,
    fontSize: '$font_size_sm',
    fontWeight: 'bold',
    color: '$supplementary_colorTwo',
  },
  desc: { fontSize: '$font_size_sm', color: '$supplementary_colorTwo' },
});

export interface DeliverLackItemProps {
  data?: DeliverLack;
  /**
   * Covers the whole box; the arrow has no press of its own.
   */
  onPress?: () => void;
  /** Of the tinted box. */
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches every part of the item. On the tinted box `style` comes later in the array, so it wins
   * where both set the same property.
   */
  styles?: StyleOverrides<typeof defaults>;
}

/** Tells of goods that are short. */
export function DeliverLackItem({ data, onPress, style, styles: overrides }: DeliverLackItemProps) {
  // Stays above the early return: React needs the same hooks in each render, also when data comes
  // and goes.
  const styles = useStyles(defaults, overrides);
  if (!data) return null;
  return (
    <TouchableOpacity style={styles.wrap} onPress={onPress}>
      <View style={[styles.innerWrap, style]}>
        <View style={styles.texts}>
          <Text style={styles.title}>{data.title}</Text>
          <Text style={styles.desc}>{data.desc}</Text>
        </View>
        {data.arrow !== false && (
          <CommonIcon name="ic_arrow_right" size={16} color="$supplementary_colorTwo" />
        )}
      </View>
    </TouchableOpacity>
  );
}
