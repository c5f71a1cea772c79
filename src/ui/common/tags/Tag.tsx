/*
 * Draws labels whose colours can come with the data, singly or in a row. The row passes each
 * record to a single tag, adding the gap, the text size and a press handler that also knows the
 * item's place. The tag lays the record's colours over whatever styles it was given.
 */
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, TouchableWithoutFeedback, View } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';

/** A label as services send it. Its colours go before those of every style. */
export interface TagRecord {
  name: string;
  /**
   * A colour that is missing or empty leaves the given styles in force. Names of theme colours
   * such as `$primary_color` work here too, since the values end up in a themed style.
   */
  style?: { bg_color?: string; border_color?: string; font_color?: string } | null;
}

interface TagProps<Data extends TagRecord = TagRecord> {
  data: Data;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: (data: Data) => void;
}

export function Tag<Data extends TagRecord>({ data, style, textStyle, onPress }: TagProps<Data>) {
  // Covers both a missing `style` and null.
  const { bg_color, border_color, font_color } = data.style ?? {};
  const tag = (
    <View
      style={[
        styles.tag,
        style,
        bg_color && { backgroundColor: bg_color },
        border_color && { borderColor: border_color, borderWidth: 1 },
      ]}
    >
      <Text style={[textStyle, font_color && { color: font_color }]}>{data.name}</Text>
    </View>
  );
  // Without a handler there is no touchable at all, so a plain tag doesn't take presses from
  // something pressable around it. The row keeps to this by passing on undefined instead of a
  // wrapper function when it has no `onPress`.
  if (!onPress) return tag;
  return <TouchableWithoutFeedback onPress={() => onPress(data)}>{tag}</TouchableWithoutFeedback>;
}

interface TagsProps<Data extends TagRecord = TagRecord> {
  data?: readonly Data[] | null;
  style?: StyleProp<ViewStyle>;
  tagStyle?: StyleProp<ViewStyle>;
  tagTextStyle?: StyleProp<TextStyle>;
  onPress?: (item: Data, index: number) => void;
}

/** A row of tags; without any not even an empty row. */
export function Tags<Data extends TagRecord>(props: TagsProps<Data>) {
  const { data, style, tagStyle, tagTextStyle, onPress } = props;
  // Null, undefined and an empty list all end here, so `style` can't leave a margin or a
  // background behind.
  if (!data?.length) return null;
  return (
    <View style={[styles.row, style]}>
      {data.map((item, index) => (
        <Tag
          // biome-ignore lint/suspicious/noArrayIndexKey: two tags may have the same name
          key={index}
          data={item}
          style={[index < data.length - 1 && styles.spaced, tagStyle]}
          textStyle={[styles.text, tagTextStyle]}
          onPress={onPress && (() => onPress(item, index))}
        />
      ))}
    </View>
  );
}

const styles = CStyleSheet.create({
  tag: {
    height: 16,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$borderRadius_s',
  },
  row: { flexDirection: 'row' },
  spaced: { marginRight: 8 },
  text: { fontSize: '$font_size_hint', lineHeight: 16 },
});
