import type { StyleProp } from 'react-native';
import { type FigureRange, splitFigure } from '#/ui/base/core/splitFigure';
import { TrendTriangle } from '#/ui/base/core/TrendTriangle';
import { CStyleSheet, Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import type { TextStyle } from '../../common/theme/resolve';

export interface PriceNumberProps {
  /** Nothing is drawn for anything but a number or a text. */
  value?: number | string | false | null;
  /** Whether it rose or fell. */
  up?: boolean;
  /** Decimals of a number. */
  bits?: number;
  /** Units for large amounts. */
  range?: readonly FigureRange[];
  numStyle?: StyleProp<TextStyle>;
  /** Of the mark alone. */
  upColor?: string;
}

/** An amount of money with small decimals. */
export function PriceNumber({ value, up, bits = 2, range, numStyle, upColor }: PriceNumberProps) {
  if (typeof value !== 'number' && typeof value !== 'string') return null;
  const { integer, decimal, unit } = splitFigure(value, { decimals: bits, ranges: range });
  const trend = up === undefined ? undefined : up ? colors.vermilion : '#2EC583';
  const color = trend && { color: trend };
  return (
    <View style={styles.row}>
      <Text style={[styles.small, color, numStyle]}>¥</Text>
      <Text style={[styles.integer, color, numStyle]}>{integer}</Text>
      {Boolean(decimal || unit) && (
        <Text style={[styles.small, color, numStyle]}>{`${decimal && `.${decimal}`}${unit}`}</Text>
      )}
      {trend && <TrendTriangle up={up} color={upColor || trend} />}
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  integer: { fontSize: 18, color: colors.ink },
  small: { marginBottom: 1, fontSize: 14, color: colors.ink },
});
