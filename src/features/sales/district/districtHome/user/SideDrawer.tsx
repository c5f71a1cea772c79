import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, Modal, Pressable, StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

const WIDTH = 240;

interface Props {
  /** It has slid out, after a press beside it or on the back key. */
  onClose: () => void;
  children: ReactNode;
}

/** A panel that slides in from the left when it is drawn. Taken away by its owner, it is gone at once. */
export function SideDrawer({ onClose, children }: Props) {
  const shown = useRef(new Animated.Value(0)).current;
  const slide = (toValue: number, onEnd?: () => void) =>
    Animated.timing(shown, { toValue, duration: 200, useNativeDriver: true }).start(
      ({ finished }) => finished && onEnd?.(),
    );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => slide(1), []);

  const close = () => slide(0, onClose);
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [-WIDTH, 0] });
  return (
    <Modal transparent animationType="none" statusBarTranslucent onRequestClose={close}>
      <View style={styles.window}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.veil, { opacity: shown }]} />
        <Animated.View style={[styles.panel, { transform: [{ translateX }] }]}>{children}</Animated.View>
        <Pressable accessibilityRole="button" accessibilityLabel="关闭" style={styles.rest} onPress={close} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, flexDirection: 'row' },
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: { width: WIDTH, backgroundColor: colors.white },
  rest: { flex: 1 },
});
