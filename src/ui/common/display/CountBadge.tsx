/*
 * Draws a count in a pill whose width is reckoned from the number of characters, not measured.
 */
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

interface CountBadgeProps {
  value?: number | string;
  /** A plain dot, whose size `dotWrap` gives. */
  showWithoutValueText?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the pill. */
  dotWrap?: StyleProp<ViewStyle>;
}

/** How many of something are new. Nothing shows for none. */
export function CountBadge({ value = 0, showWithoutValueText, style, dotWrap }: CountBadgeProps) {
  // An empty string becomes "0" like the number 0. Text that is no number, such as "new", stays as
  // it is, because NaN > 99 is false.
  const text = Number(value) > 99 ? '99+' : String(value || 0);
  const perCharacter = text.length > 2 ? 5 : 3;
  // "5" gets 14, "42" gets 14 + 3 = 17 and "99+" gets 14 + 5 * 2 = 24. Since this width comes
  // after `dotWrap` in the styles, it overrides one given there, except for the plain dot.
  const width = text === '0' ? 0 : 14 + perCharacter * (text.length - 1);
  return (
    <View style={style}>
      <View style={[styles.pill, dotWrap, !showWithoutValueText && { width }]}>
        {!showWithoutValueText && width > 0 && (
          <Text style={styles.text} numberOfLines={1}>
            {text}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  pill: {
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$warning_color',
  },
  text: { fontSize: '$font_size_tag', color: '$text_color_revert' },
});
