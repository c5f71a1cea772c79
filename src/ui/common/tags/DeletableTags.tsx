/*
 * Draws small filled tags with a close mark, alone or as a wrapping row. Neither component keeps
 * state: a press on a mark hands the caller a shortened list, and the tag disappears once the
 * caller passes that list back as `data`. The row binds each item and its place into the callbacks
 * of its tags, which themselves know only a label.
 */
import type { StyleProp } from 'react-native';
import { CommonIcon } from '../icons/CommonIcon';
import { CStyleSheet, Text, TouchableWithoutFeedback, View } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';

interface DeletableTagProps {
  label?: string;
  onPress?: () => void;
  onPressDelete?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * One touchable lies inside the other, and the inner one takes a press on the mark, so `onPress`
 * isn't called for a deletion.
 */
export function DeletableTag({ label, onPress, onPressDelete, style, textStyle }: DeletableTagProps) {
  return (
    <TouchableWithoutFeedback onPress={onPress}>
      <View style={[styles.tag, style]}>
        <Text style={[styles.label, textStyle]}>{label}</Text>
        <TouchableWithoutFeedback
          accessibilityRole="button"
          accessibilityLabel={`删除${label}`}
          // Up to half of the way to the next tag.
          hitSlop={{ top: 6, right: 8, bottom: 6, left: 5 }}
          onPress={onPressDelete}
        >
          <View>
            <CommonIcon name="ic_close" size={12} color="$text_color_revert" />
          </View>
        </TouchableWithoutFeedback>
      </View>
    </TouchableWithoutFeedback>
  );
}

interface DeletableTagRowProps<Item extends { label: string }> {
  data?: readonly Item[];
  onPressItem?: (item: Item, index: number) => void;
  /** `items` is the list without the tag: the caller keeps it to let the tag go. */
  onPressDelete?: (change: { items: Item[]; item: Item; index: number }) => void;
  style?: StyleProp<ViewStyle>;
  styles?: { itemTextStyle?: StyleProp<TextStyle>; itemWrapperStyle?: StyleProp<ViewStyle> };
}

/**
 * An omitted `data` draws an empty row that still has its background.
 */
export function DeletableTagRow<Item extends { label: string }>({
  data = [],
  onPressItem,
  onPressDelete,
  style,
  styles: { itemTextStyle, itemWrapperStyle } = {},
}: DeletableTagRowProps<Item>) {
  return (
    <View style={[styles.row, style]}>
      {data.map((item, index) => (
        <DeletableTag
          // biome-ignore lint/suspicious/noArrayIndexKey: labels may be equal, and a tag has no state
          key={index}
          label={item.label}
          style={[styles.spaced, itemWrapperStyle]}
          textStyle={itemTextStyle}
          onPress={() => onPressItem?.(item, index)}
          onPressDelete={() => {
            // Compares places because labels may repeat: deleting place 0 of A, B, A leaves B, A.
            // The filter makes a new array, so the caller's `data` stays as it was and the result
            // can go straight into state.
            const items = data.filter((_, place) => place !== index);
            onPressDelete?.({ items, item, index });
          }}
        />
      ))}
    </View>
  );
}

/**
 * The right `hitSlop` of the close mark depends on these sizes: 4 of padding and half of the 8
 * between two tags make 8. Change them together.
 */
const styles = CStyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 16,
    paddingHorizontal: 4,
    borderRadius: '$borderRadius_s',
    backgroundColor: '$primary_color',
  },
  label: { marginRight: 3, fontSize: '$font_size_hint', lineHeight: 16, color: '$text_color_revert' },
  row: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '$container_bg_color' },
  spaced: { marginRight: 8, marginBottom: 12 },
});
