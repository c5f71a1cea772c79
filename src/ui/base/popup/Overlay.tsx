import { type ReactNode, useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { touches } from '#/platform/ui/touches';
import { fadeIn, fadeOut } from '../theme/animations';
import { useAnimatedValue, usePortal, useStyle } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

const createStyles = () => ({
  wrapper: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});

interface OverlayProps {
  isOpen?: boolean;
  /** A touch on the layer began: before it fades out, and after. The owner then clears `isOpen`. */
  onBeforeClose?: () => void;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  /** Drawn above the layer; it does not fade. */
  children?: ReactNode;
}

/** Dims the whole window until it is touched. */
export function Overlay({ isOpen = false, onBeforeClose, onClose, style, styles, children }: OverlayProps) {
  const { wrapper } = useStyle(createStyles, styles);
  const opacity = useAnimatedValue().current;
  useEffect(() => {
    if (isOpen) fadeIn(opacity).start();
    else opacity.setValue(0);
  }, [isOpen, opacity]);

  const close = () => {
    onBeforeClose?.();
    fadeOut(opacity).start(() => onClose?.());
  };
  return usePortal(
    isOpen && (
      <>
        <Animated.View style={[wrapper, style, { opacity }]} {...touches(close)} />
        {children}
      </>
    ),
  );
}
