import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { StyleSheet } from 'react-native';
import { View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

export interface BottomMaskProps {
  /** Of the area that holds the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Dims what it lies on and keeps touches from it, for as long as the page draws it. */
export const BottomMask = ({ style, children }: BottomMaskProps) => (
  <View style={styles.mask} onStartShouldSetResponder={() => true}>
    <View style={[styles.content, style]}>{children}</View>
  </View>
);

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
