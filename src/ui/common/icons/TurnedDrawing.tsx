/*
 * Draws an icon in a square of the given size and turns it by quarters. CommonIcon and Icon find
 * the drawing and the colour, and hand the rest of the look on to it.
 */
import type { ColorValue, StyleProp } from 'react-native';
import type { Drawing } from '#/platform/ui/drawings';
import { DrawnFigure } from '#/platform/ui/Svg';
import { View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

/** Where an icon that points up shall point. */
export type Arrow = 'top' | 'left' | 'bottom' | 'right';

/**
 * Negative angles turn anticlockwise, so -270 degrees points right. "top" needs no entry.
 */
const turns: Partial<Record<Arrow, ViewStyle>> = {
  left: { transform: [{ rotateZ: '-90deg' }] },
  bottom: { transform: [{ rotateZ: '-180deg' }] },
  right: { transform: [{ rotateZ: '-270deg' }] },
};

export interface IconLook {
  size?: number;
  color?: ColorValue;
  arrow?: Arrow;
  style?: StyleProp<ViewStyle>;
}

/** An unknown drawing leaves its place empty. */
export function TurnedDrawing({ drawing, size = 12, color, arrow, style }: IconLook & { drawing?: Drawing }) {
  // The caller's style comes last, so a transform in it replaces the turn.
  return (
    <View style={[arrow && turns[arrow], style]}>
      <DrawnFigure drawing={drawing} width={size} height={size} fill={color} />
    </View>
  );
}
