/*
 * Draws the rows of a panel with two panes: categories at the left, choices at the right. Neither
 * row remembers what is open or chosen. The caller passes that in and learns of a tap through
 * `onPress`, so a row changes its look only when it is drawn again with other props.
 */
import type { StyleProp } from 'react-native';
import { CommonIcon } from '../../icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitives';
import type { StyleOverrides } from '../../theme/mergeStyles';
import { useStyles } from '../../theme/Provider';
import type { ViewStyle } from '../../theme/resolve';
import { CountMark } from '../CountMark';

/**
 * Callers can override these entries by name through `styles`. The two empty ones add nothing
 * themselves, but let the look of the count mark be changed too.
 */
const menuStyles = CStyleSheet.create({
  category: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 12, gap: 4 },
  curCategoryBox: { backgroundColor: '$container_bg_color' },
  textActiveCategory: { flexShrink: 1, fontSize: '$font_size', color: '$primary_color' },
  textUnActiveCategory: { flexShrink: 1, fontSize: '$font_size', color: '$text_color' },
  countBox: {},
  textCount: {},
});

interface LeftMenuProps {
  label?: string;
  /** Longer labels are cut. */
  maxLength?: number;
  /**
   * The mark is left out for 0, which is also the default.
   */
  count?: number;
  /** Its content shows at the right. */
  isCur?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof menuStyles>;
}

/** A row of the menu at the left of a panel. */
export function LeftMenu({ label = '', maxLength, count = 0, isCur, ...props }: LeftMenuProps) {
  const styles = useStyles(menuStyles, props.styles);
  // With a `maxLength` of 5, a label of five characters stays whole, while `abcdef` becomes
  // `abcd...`: four characters and three dots, so the result may be longer than the limit.
  const isLong = maxLength !== undefined && label.length > maxLength;
  return (
    <TouchableOpacity
      role="tab"
      aria-selected={isCur === true}
      activeOpacity={0.6}
      style={[styles.category, isCur && styles.curCategoryBox, props.style]}
      onPress={props.onPress}
    >
      {isCur && <View style={own.bar} />}
      <Text style={isCur ? styles.textActiveCategory : styles.textUnActiveCategory}>
        {isLong ? `${label.slice(0, maxLength - 1)}...` : label}
      </Text>
      {count > 0 && <CountMark count={count} style={styles.countBox} textStyle={styles.textCount} />}
    </TouchableOpacity>
  );
}

interface ChoiceRowProps {
  label: string;
  chosen: boolean;
  /** Shows an empty circle while the row isn't chosen. */
  showUnchosen?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<ViewStyle>;
}

/** A row to choose at the right of a panel. */
export function ChoiceRow({ label, chosen, showUnchosen, onPress, style, textStyle }: ChoiceRowProps) {
  // `textStyle` comes after this colour in the style list below, so a colour given there wins for
  // chosen and unchosen rows alike.
  const color = chosen ? '$primary_color' : '$text_color_secondary';
  return (
    <TouchableOpacity
      role="checkbox"
      aria-checked={chosen}
      activeOpacity={0.6}
      style={[own.choice, style]}
      onPress={onPress}
    >
      <Text style={[own.label, { color }, textStyle]}>{label}</Text>
      {chosen && <CommonIcon name="ic_radio" size={18} color="$primary_color" />}
      {!chosen && showUnchosen && <CommonIcon name="ic_radio_unchecked" size={18} color="$text_color_hint" />}
    </TouchableOpacity>
  );
}

/**
 * Not open to overrides by name, unlike `menuStyles`. The bar is positioned absolutely, so the
 * label doesn't shift when a row becomes current, and `flex: 1` on the choice label pushes the
 * icon to the right edge.
 */
const own = CStyleSheet.create({
  bar: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 4, backgroundColor: '$primary_color' },
  choice: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 12, gap: 8 },
  label: { flex: 1, fontSize: '$font_size' },
});
