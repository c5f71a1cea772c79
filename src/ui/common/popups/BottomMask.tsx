import { type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import { useNewLayer } from '#/platform/ui/useNewLayer';
import { useBackHandler } from '#/platform/useBackHandler';
import { View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

interface BottomMaskProps {
  /** The phone's back key asks the page to close what lies on it. */
  onClose: () => void;
  /** Of the area that holds the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Dims what it lies on and keeps touches from it, for as long as the page draws it. */
export function BottomMask({ onClose, style, children }: BottomMaskProps) {
  const page = useContext(CurrentPage);
  useBackHandler(() => {
    const isShown = page?.isFocused() ?? true;
    if (isShown) onClose();
    return isShown;
  });
  useNewLayer(true);
  return (
    <View style={styles.mask}>
      {/* Behind the content: lists in it couldn't scroll if something around them took the finger. */}
      <View style={StyleSheet.absoluteFill} onStartShouldSetResponder={() => true} />
      <View style={[styles.content, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  mask: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    zIndex: 999,
    backgroundColor: 'rgba(0, 0, 0, .4)',
  },
  content: { flex: 1 },
});
