/*
 * Gaps of a set size: one view takes up height, the other insets its children at both sides. The
 * caller's `style` comes last and may override the size.
 */
import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

interface SpaceProps {
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export function VerticalSpace({ size = 16, style }: SpaceProps) {
  return <View style={[{ height: size }, style]} />;
}

export function HorizontalInset({ size = 16, style, children }: SpaceProps & { children?: ReactNode }) {
  return <View style={[{ marginHorizontal: size }, style]}>{children}</View>;
}
