/*
 * Draws a figure as a pressable pair of value and label, each built once and then put in the order
 * that the show type asks for. Kit styles come first, a caller's overrides are worked into them,
 * and the colours and styles sent with the figure are laid on top. A horizontal figure named 销量
 * with current 5, total 10 and unit 件 reads 销量：5/10件.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CommonIcon } from '../icons';
import { CStyleSheet, Text, TouchableOpacity, View } from '../primitives';
import { type StyleOverrides, type TextStyle, useStyles, type ViewStyle } from '../theme';

/** One figure, as services send it. */
export interface Quota {
  name?: string;
  current?: string | number;
  total?: string | number;
  unit?: string;
  current_color?: string;
  total_color?: string;
  current_style?: StyleProp<TextStyle>;
  total_style?: StyleProp<TextStyle>;
  /** "page" draws an arrow. */
  action_type?: string;
}

/** In one line; the value above its name; the name above its value. */
export type QuotaShowType = 'horizontal' | 'vertical_1' | 'vertical_2';

export const cStyles = CStyleSheet.create({
  quotaBox: { flexDirection: 'row', alignItems: 'center' },
  quotaName: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
  quotaCurrent: { fontSize: '$font_size_sm', color: '$text_color' },
  quotaTotal: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
  quotaUnit: { fontSize: '$font_size_sm', color: '$text_color_secondary' },
  quotaVerBox: { height: 100, alignItems: 'center', justifyContent: 'center' },
  quotaVerBase: { lineHeight: 36, fontSize: '$font_size_st' },
  quotaVerCurrent: { fontSize: '$font_size_st', color: '$text_color' },
  quotaVerName: { lineHeight: 20, fontSize: '$font_size_sm', color: '$text_color_secondary' },
});

export interface QuotaCellProps {
  quota: Quota;
  showType: QuotaShowType;
  onQuotaPress?: (quota: Quota) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof cStyles>;
}

/**
 * The slash needs a value on both sides; a total without a current value stands alone.
 */
export const getValueSeparator = ({ current, total }: Quota) =>
  isEmpty(current) || isEmpty(total) ? '' : '/';

/**
 * Without a colour it gives undefined, which leaves the colour of the style before it in force.
 */
const tinted = (color?: string) => (color ? { color } : undefined);

/** A figure with its name. One without a name leaves its place empty. */
export function QuotaCell({ quota, showType, onQuotaPress, style, styles: overrides }: QuotaCellProps) {
  // The hook has to run before the early return below, or the number of hooks would change when a
  // name comes or goes.
  const styles = useStyles(cStyles, overrides);
  const { name, current, total, unit, current_color, total_color, action_type } = quota;
  if (isEmpty(name)) return null;
  const vertical = showType !== 'horizontal';
  // In vertical layouts this is laid over `quotaTotal` as well, since that style sets a small font
  // of its own; the unit keeps its small font. In a horizontal one it is false, which style lists
  // ignore.
  const base = vertical && styles.quotaVerBase;

  // Current value, total and unit are nested in one text, so they share a single line and are cut
  // together. In the style lists `current_style` and `total_style` come after the plain colours
  // and win over them.
  const value = (
    <View key="value" style={styles.quotaBox}>
      <Text style={base} numberOfLines={1}>
        {!isEmpty(current) && (
          <Text
            style={[
              vertical ? styles.quotaVerCurrent : styles.quotaCurrent,
              tinted(current_color),
              quota.current_style,
            ]}
          >
            {current}
          </Text>
        )}
        {!isEmpty(total) && (
          <Text style={[styles.quotaTotal, base, tinted(total_color), quota.total_style]}>
            {getValueSeparator(quota)}
            {total}
          </Text>
        )}
        {!isEmpty(unit) && <Text style={styles.quotaUnit}>{unit}</Text>}
      </Text>
      {action_type?.toLowerCase() === 'page' && (
        <CommonIcon name="ic_arrow_right" size={12} color="$text_color_secondary" />
      )}
    </View>
  );
  const label = (
    <Text key="name" style={vertical ? styles.quotaVerName : styles.quotaName} numberOfLines={1}>
      {vertical ? name : `${name}：`}
    </Text>
  );

  // Both parts carry keys because they are passed as an array whose order depends on the show
  // type.
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={[vertical ? styles.quotaVerBox : styles.quotaBox, style]}
      onPress={() => onQuotaPress?.(quota)}
    >
      {showType === 'vertical_1' ? [value, label] : [label, value]}
    </TouchableOpacity>
  );
}
