import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

interface GradientProps {
  from: string;
  to: string;
  /** Colours between them, evenly spread. */
  via?: readonly string[];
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
  const { from, to, via = [], fromOpacity = 1, toOpacity = 1 } = props;
  const { x1 = '0%', y1 = '0%', x2 = '0%', y2 = '100%' } = props;
  const id = useId();
  const colors = [from, ...via, to];
  return (
    // Phones measure a drawing's 100% without the padding of the view around it.
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={id} x1={x1} y1={y1} x2={x2} y2={y2}>
            {colors.map((color, index) => {
              const part = index / (colors.length - 1);
              const opacity = fromOpacity + (toOpacity - fromOpacity) * part;
              return <Stop key={part} offset={part} stopColor={color} stopOpacity={opacity} />;
            })}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
