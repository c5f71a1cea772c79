/*
 * Draws small labels: `Tag` is a single one, and `Tags` lays out a merchant's list of them in a
 * wrapping row. `Tags` takes the colours from each record's own style, wraps each `Tag` in a
 * touchable and hands the record to `onPress`. Unless the caller gives a handler, a press shows
 * the record's description as a toast.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, type TextProps, TouchableOpacity, View } from '#/ui/common/primitives';
import type { TagRecord } from '#/ui/common/tags/Tag';
import type { TextStyle, ViewStyle } from '#/ui/common/theme/resolve';
import { salesServices } from '#/ui/sales/services';
import { colors } from '../../../common/theme/colors';

/**
 * Other text props, such as a line limit, go to the inner text, while `style` goes to the box
 * around it.
 */
export interface TagProps extends Omit<TextProps, 'style' | 'children'> {
  text?: string;
  /** Otherwise its ends are round. */
  rectangle?: boolean;
  /** Takes the place of white, with size and weight. */
  textColor?: string;
  /**
   * Works only together with `textColor`: a size of 12 without a colour still draws at 10. The
   * weight follows the same rule.
   */
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  style?: StyleProp<ViewStyle>;
}

/** A small label on the colour that its style gives. */
export function Tag({
  text,
  rectangle = true,
  textColor,
  fontSize = 10,
  fontWeight = 'normal',
  style,
  ...rest
}: TagProps) {
  return (
    <View style={[styles.tag, rectangle && styles.rectangle, style]}>
      <Text {...rest} style={[styles.text, textColor && { color: textColor, fontSize, fontWeight }]}>
        {text}
      </Text>
    </View>
  );
}

/** A merchant's tag, as services send it. */
export interface StoreTag extends TagRecord {
  /** What the tag means. */
  desc?: string;
}

/**
 * `fontWeight` affects just those tags whose record brings a `font_color`, since `Tag` ignores it
 * otherwise.
 */
interface TagsProps<Data extends StoreTag> extends Pick<TagProps, 'rectangle' | 'fontWeight'> {
  tags?: readonly Data[];
  /** Without it a tag explains itself. */
  onPress?: (tag: Data) => void;
  style?: StyleProp<ViewStyle>;
  tagStyle?: StyleProp<ViewStyle>;
}

/**
 * Generic so that a caller's handler gets its own record type back, with fields beyond those of
 * `StoreTag`.
 */
export function Tags<Data extends StoreTag>({
  tags = [],
  onPress = explain,
  style,
  tagStyle,
  ...look
}: TagsProps<Data>) {
  // No empty row is left behind to take up the margins in `style`.
  if (tags.length === 0) return null;
  return (
    <View style={[styles.row, style]}>
      {tags.map((tag, index) => {
        // A record without a style falls back to white text. `tagStyle` is applied after the
        // record's background and can replace it.
        const { bg_color, font_color } = tag.style ?? {};
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: two tags may have the same name
          <TouchableOpacity key={index} activeOpacity={1} hitSlop={4} onPress={() => onPress(tag)}>
            <Tag
              {...look}
              text={tag.name}
              textColor={font_color}
              style={[bg_color && { backgroundColor: bg_color }, tagStyle]}
            />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * A tag without a description stays silent instead of showing an empty toast.
 */
function explain({ desc }: StoreTag) {
  if (!isEmpty(desc)) salesServices().showToast(desc);
}

/**
 * A radius of 8 is half the height of 16, which makes the ends round; `rectangle` follows it in
 * the list and lowers it to 2.
 */
const styles = CStyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tag: {
    minWidth: 32,
    height: 16,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  rectangle: { borderRadius: 2 },
  text: { fontSize: 10, lineHeight: 16, color: colors.white },
});
