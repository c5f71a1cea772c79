/*
 * Draws a small mark in one of three shapes: a dot without text, a circle for a one-digit number
 * and a pill for anything longer. The shape is chosen from `text` at render time and laid as extra
 * styles over a common box, where later entries of the array win.
 */
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ThemeNew } from './theme';
import { useStyleNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

/**
 * The box's height follows from the font: a size of 12 with a vertical padding of 2 gives 16.
 * `dotStyle` replaces that height, as it comes after `textWrapper`.
 */
const createStyles = (theme: ThemeNew) => ({
  wrapper: { position: 'relative' } satisfies ViewStyle,
  dotStyle: {
    width: theme.badge_size,
    height: theme.badge_size,
    padding: 0,
    borderRadius: theme.badge_size,
  },
  textWrapper: {
    height: theme.badge_font_size + 2 * theme.badge_vertical_padding,
    position: 'absolute',
    justifyContent: 'center',
    backgroundColor: theme.supplementary_colorOne,
  } satisfies ViewStyle,
  textStyle: {
    fontSize: theme.badge_font_size,
    color: theme.text_color_revert,
    textAlign: 'center',
    textAlignVertical: 'center',
    includeFontPadding: false,
    paddingHorizontal: theme.badge_horizontal_padding,
  } satisfies TextStyle,
});

export interface BadgeProps {
  /** Without it the badge is a dot. */
  text?: number | string;
  /** Larger numbers are shown as this one and a plus sign. */
  overflowCount?: number;
  /** A thin ring round the badge. */
  border?: boolean;
  borderColor?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A count or a dot. It takes no room: its upper left corner lies where its owner places it. */
export function Badge({ text, overflowCount, border = true, borderColor = '#FFFFFF', ...props }: BadgeProps) {
  const styles = useStyleNew(createStyles, props.styles);
  // Read from the merged styles, so an overridden height also carries over to the circle's width
  // and the pill's rounding.
  const { height } = styles.textWrapper;
  // Compared value by value, because a plain falsy check would turn the number 0 into a dot.
  const dot = text === undefined || text === null || text === '';
  // Judged by `text`, not by what is shown: 5 with an overflow count of 3 reads "3+" in the
  // circle's width. The number -1 and the string '5' don't count as digits and get the pill.
  const digit = typeof text === 'number' && /^\d$/.test(String(text));
  // The limit itself is still shown in full: with 99, the number 99 stays "99" and 100 becomes
  // "99+". Strings are shown as they are.
  const over = typeof text === 'number' && overflowCount !== undefined && text > overflowCount;
  const pill = { minWidth: height, borderRadius: height / 2 };
  return (
    <View style={[styles.wrapper, props.style]}>
      <View
        style={[
          styles.textWrapper,
          dot ? styles.dotStyle : pill,
          digit && { width: height },
          border && { borderWidth: 1, borderColor },
        ]}
      >
        {!dot && (
          <Text numberOfLines={1} style={[styles.textStyle, digit && { paddingHorizontal: 0 }]}>
            {over ? `${overflowCount}+` : text}
          </Text>
        )}
      </View>
    </View>
  );
}
