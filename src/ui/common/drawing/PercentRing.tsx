import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { Circle, Svg } from 'react-native-svg';
import { clamp } from '#/platform/numbers';
import { CStyleSheet, View } from '../primitives';
import { useTheme } from '../theme/Provider';
import { getTransFormedThemeValue, type ViewStyle } from '../theme/resolve';

interface PercentRingProps {
  size?: number;
  strokeWidth?: number;
  /** The part of the ring that is filled, from 0 to 1. Figures beyond are drawn as the nearest of these. */
  percent?: number;
  /** Of the whole ring, and of its filled part. */
  defaultColor?: string;
  strokeColor?: string;
  /** In degrees, clockwise from the right: the ring fills from the top. */
  startAngle?: number;
  /** Drawn in its centre. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function PercentRing({
  size = 100,
  strokeWidth = 5,
  percent = 0,
  defaultColor = '$page_bg_color',
  strokeColor = '$primary_color',
  startAngle = -90,
  children,
  style,
}: PercentRingProps) {
  const { theme } = useTheme();
  const r = size / 2 - strokeWidth;
  const length = 2 * Math.PI * r;
  // 0 of 0 is nothing.
  const filled = length * clamp(percent || 0, 0, 1);
  const ring = { cx: size / 2, cy: size / 2, r, strokeWidth, fill: 'none' };
  return (
    <View style={[styles.box, { width: size, height: size }, style]}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
        <Circle {...ring} stroke={getTransFormedThemeValue(theme, defaultColor)} />
        {filled > 0 && (
          <Circle
            {...ring}
            stroke={getTransFormedThemeValue(theme, strokeColor)}
            strokeDasharray={[filled, length - filled]}
            transform={`rotate(${startAngle} ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      {children && <View style={styles.centre}>{children}</View>}
    </View>
  );
}

const styles = CStyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  centre: { position: 'absolute' },
});
