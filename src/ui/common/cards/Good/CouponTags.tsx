/*
 * Draws small outlined tickets, singly or as a wrapping list. A ticket is a bordered box with two
 * clipped circles laid over its left and right borders, which look like notches because they are
 * filled with the card's background colour. The list gives each ticket its spacing and adds the
 * index to the press callback.
 */
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitives';
import type { TagRecord } from '../../tags/Tag';
import type { TextStyle, ViewStyle } from '../../theme/resolve';

interface CouponTagProps<Data extends TagRecord = TagRecord> {
  data: Data;
  onPress?: (tag: Data) => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A tag in the form of a ticket, with a notch in each side. */
export function CouponTag<Data extends TagRecord>({ data, onPress, style, textStyle }: CouponTagProps<Data>) {
  // Colours come from the tag, with the warning colour for a missing border or text colour. A
  // missing background is left unset.
  const { bg_color, border_color = '$warning_color', font_color = '$warning_color' } = data.style ?? {};
  // Shared by the box and both notches, so that the outline runs on around the notch.
  const border = { borderColor: border_color };
  // Without a handler the ticket is a plain View and takes no press itself.
  const Ticket = onPress ? TouchableOpacity : View;
  return (
    <Ticket
      style={[styles.ticket, border, bg_color && { backgroundColor: bg_color }, style]}
      onPress={onPress && (() => onPress(data))}
    >
      <Text style={[styles.name, { color: font_color }, textStyle]}>{data.name}</Text>
      <View style={[styles.side, { left: -1 }]}>
        <View style={[styles.notch, border, { left: -5 }]} />
      </View>
      <View style={[styles.side, { right: -1 }]}>
        <View style={[styles.notch, border, { right: -5 }]} />
      </View>
    </Ticket>
  );
}

interface CouponTagsProps<Data extends TagRecord = TagRecord> {
  data?: readonly Data[];
  /**
   * CouponTag reports only the tag, so the list wraps the handler to add the place. It passes
   * undefined on when there is none, which keeps the tickets unpressable.
   */
  onPress?: (tag: Data, index: number) => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the default spacing, so it can replace the margins between tickets.
   */
  tagStyle?: StyleProp<ViewStyle>;
  tagTextStyle?: StyleProp<TextStyle>;
}

/** Lines of coupons. */
export function CouponTags<Data extends TagRecord>({
  data = [],
  onPress,
  style,
  ...looks
}: CouponTagsProps<Data>) {
  if (data.length === 0) return null;
  return (
    <View style={[styles.lines, style]}>
      {data.map((tag, index) => (
        <CouponTag
          // biome-ignore lint/suspicious/noArrayIndexKey: two coupons may have the same name
          key={index}
          data={tag}
          onPress={onPress && (() => onPress(tag, index))}
          style={[styles.placed, looks.tagStyle]}
          textStyle={looks.tagTextStyle}
        />
      ))}
    </View>
  );
}

/**
 * The height of 14 less two borders leaves 12, in which a side of 10 at top 1 is centred. At -1 a
 * side covers the border, and the circle's offset of -5 leaves half of its 10 visible. Good
 * cancels the bottom margin of 10 in `placed` with a negative one, so both must change together.
 */
const styles = CStyleSheet.create({
  lines: { flexDirection: 'row', flexWrap: 'wrap' },
  placed: { marginRight: 8, marginBottom: 10 },
  ticket: { height: 14, paddingHorizontal: 8, justifyContent: 'center', borderWidth: 1 },
  name: { fontSize: '$font_size_tag', lineHeight: 12 },
  // Shows the inner half of the circle in it.
  side: { position: 'absolute', top: 1, width: 5, height: 10, overflow: 'hidden' },
  notch: {
    position: 'absolute',
    width: 10,
    height: 10,
    borderWidth: 1,
    borderRadius: 5,
    backgroundColor: '$container_bg_color',
  },
});
