import type { ReactNode } from 'react';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { useBackHandler } from '#/platform/useBackHandler';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** A press beside the panel, or the back key. */
  onClose: () => void;
  /** Takes most of the room, for content that scrolls. */
  isTall?: boolean;
  children: ReactNode;
}

/** Lies over the part of a page below the button that opened it, and dims what it leaves in sight. */
export function DropPanel({ onClose, isTall, children }: Props) {
  useBackHandler(() => {
    onClose();
    return true;
  });
  return (
    <View style={StyleSheet.absoluteFill}>
      <View style={[styles.panel, isTall && styles.tall]}>{children}</View>
      <TouchableWithoutFeedback accessibilityLabel="关闭筛选" onPress={onClose}>
        <View style={styles.rest} />
      </TouchableWithoutFeedback>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { maxHeight: '80%', backgroundColor: colors.white },
  tall: { height: '80%' },
  rest: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
