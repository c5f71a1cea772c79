import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

export interface GradientProps {
  from: string;
  to: string;
  fromOpacity?: number;
  toOpacity?: number;
  /** Its direction, from one corner of the box to another; downwards by default. */
  x1?: string;
  y1?: string;
  x2?: string;
  y2?: string;
}

/** Fills the view around it with a run from one colour to another. Touches pass through. */
export function Gradient(props: GradientProps) {
  const { from, to, fromOpacity = 1, toOpacity = 1, x1 = '0%', y1 = '0%', x2 = '0%', y2 = '100%' } = props;
  const id = useId();
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} pointerEvents="none">
      <Defs>
        <LinearGradient id={id} x1={x1} y1={y1} x2={x2} y2={y2}>
          <Stop offset="0%" stopColor={from} stopOpacity={fromOpacity} />
          <Stop offset="100%" stopColor={to} stopOpacity={toOpacity} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
