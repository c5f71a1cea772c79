/*
 * Draws one pressable line with a label, a count and an arrow, or nothing at all when there is no
 * count to show.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import type { Figure } from '#/platform/numbers';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import { CStyleSheet, FastImage, Text, TouchableOpacity } from '#/ui/common/primitives';
import type { TextStyle, ViewStyle } from '#/ui/common/theme/resolve';

/** A count that leads to a page of its own. */
export interface InspectionEntry extends ServerActionFields {
  /**
   * Decides whether the row appears; the inherited action fields say where a press leads.
   */
  current?: Figure;
}

interface Props {
  label: string;
  counter?: InspectionEntry;
  /**
   * Gets the whole counter back, so a handler that follows server actions, such as `serverJumpTo`,
   * can be passed as it is.
   */
  onPress: (counter: InspectionEntry) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Applies to the label and the count alike, after their own styles, and so overrides them.
   */
  textStyle?: StyleProp<TextStyle>;
}

export function CounterRow({ label, counter, onPress, style, textStyle }: Props) {
  // Callers can pass an optional field of an answer without checking it first.
  if (!counter || isEmpty(counter.current)) return null;
  return (
    <TouchableOpacity style={[styles.row, style]} onPress={() => onPress(counter)}>
      <Text style={[styles.label, textStyle]}>{label}</Text>
      <Text style={[styles.current, textStyle]}>{counter.current}</Text>
      <FastImage style={styles.arrow} source={{ uri: imgUrl('common/right_outlined') }} />
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 12,
    backgroundColor: '$container_bg_color',
  },
  label: { flex: 1, fontSize: 14, fontWeight: 'bold', color: '$text_color' },
  current: { fontSize: 14, color: '$text_color' },
  arrow: { width: 6, height: 10, marginLeft: 8 },
});
