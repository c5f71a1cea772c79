import type { ReactNode } from 'react';
import type { ColorValue, StyleProp } from 'react-native';
import { CStyleSheet, View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

interface DisableMaskProps {
  disable?: boolean;
  maskColor?: ColorValue;
  maskOpacity?: number;
  /** Of the content with its mask. Here and above 0 counts as not given. */
  opacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Greys out a part of a form and keeps touches from it. */
export function DisableMask(props: DisableMaskProps) {
  const { disable = true, maskColor, maskOpacity = 0.6, opacity, style, children } = props;
  if (!disable) return children;
  return (
    <View style={[styles.block, Boolean(opacity) && { opacity }, style]}>
      {children}
      <View
        style={[
          styles.mask,
          maskColor && { backgroundColor: maskColor },
          Boolean(maskOpacity) && { opacity: maskOpacity },
        ]}
      />
    </View>
  );
}

const styles = CStyleSheet.create({
  block: { pointerEvents: 'none' },
  mask: { position: 'absolute', width: '100%', height: '100%', backgroundColor: '$icon_color_sub' },
});
