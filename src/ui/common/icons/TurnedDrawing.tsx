import type { ColorValue, StyleProp } from 'react-native';
import { type Drawing, drawings } from '#/platform/ui/drawings';
import { lazyTable } from '#/platform/ui/lazyTable';
import { Svg } from '#/platform/ui/Svg';
import { View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

const documents = lazyTable(
  Object.keys(drawings) as Drawing[],
  name => `<svg viewBox="0 0 256 256"><path d="${drawings[name]}"/></svg>`,
);

/** Where an icon that points up shall point. */
export type Arrow = 'top' | 'left' | 'bottom' | 'right';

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
  return (
    <View style={[arrow && turns[arrow], style]}>
      <Svg xml={drawing && documents[drawing]} width={size} height={size} fill={color} />
    </View>
  );
}
