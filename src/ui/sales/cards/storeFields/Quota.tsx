/*
 * Draws a figure above its name in a small box, with smaller decimals and, for a rise or fall, a
 * colour and an arrow. The value is turned into text and split at the decimals, while the status
 * picks one colour that tints digits, decimals and arrow alike.
 */
import { type StyleProp, View } from 'react-native';
import { splitFigure } from '#/ui/base/core/splitFigure';
import { CStyleSheet, FittingText, Text, TouchableOpacity } from '#/ui/common/primitives';
import { mergeStyles, type StyleOverrides } from '#/ui/common/theme/mergeStyles';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { colors } from '../../../common/theme/colors';

/**
 * The keys match the `status` values, which index this record directly.
 */
const salesTrends = { up: colors.vermilion, down: '#2EC583' };

interface QuotaProps {
  value?: number | string;
  title?: string;
  /** Whether the figure rose or fell. */
  status?: 'up' | 'down' | 'normal';
  /** The colours of a risen and of a fallen figure. */
  trendColors?: typeof salesTrends;
  backgroundColor?: string;
  height?: number;
  /**
   * Without it the box is disabled.
   */
  onPress?: () => void;
  /** Of the box. */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** A figure in a box, above its name. */
export function Quota({ value, title, status = 'normal', trendColors = salesTrends, ...props }: QuotaProps) {
  const styles = mergeStyles(defaults, props.styles);
  // A missing value becomes empty text, while 0 is kept as "0". The decimals come without their
  // point, so the drawing below puts it back.
  const { integer, decimal } = splitFigure(String(value ?? ''));
  // Undefined for "normal", which leaves the default colours in place and also drops the arrow.
  const trend = status === 'normal' ? undefined : trendColors[status];
  const color = trend && { color: trend };
  return (
    <TouchableOpacity
      activeOpacity={1}
      disabled={!props.onPress}
      style={[styles.box, { height: props.height ?? 46 }, tinted(props.backgroundColor), props.style]}
      onPress={props.onPress}
    >
      <View style={row}>
        <FittingText style={[styles.value, color]}>
          {integer}
          {Boolean(decimal) && <Text style={[styles.decimals, color]}>{`.${decimal}`}</Text>}
        </FittingText>
        {trend && <StaticIcon icon={`icon/icon_${status}`} tintColor={trend} style={styles.arrow} />}
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

/**
 * Gives nothing to apply when no colour is passed, so the default background stays. It stands
 * before `style` in the box's list, so a background there wins.
 */
const tinted = (backgroundColor?: string) => backgroundColor && { backgroundColor };
/**
 * `as const` keeps "row" and "center" as literal types; widened to `string` they wouldn't fit a
 * view's style.
 */
const row = { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' } as const;

/**
 * The box has no height here: it comes from the `height` prop, or 46 without one, and is applied
 * after these styles.
 */
const defaults = CStyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: CStyleSheet.hairlineWidth,
    borderRadius: 2,
    borderColor: colors.line,
    backgroundColor: '#F8F8F8',
  },
  value: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  decimals: { fontSize: 12, fontWeight: 'bold', color: colors.ink },
  arrow: { width: 6, height: 4, marginLeft: 2 },
  title: { marginTop: 2, fontSize: 10, textAlign: 'center', color: colors.darkGrey },
});
