import type { ReactNode } from 'react';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { BottomMask } from '#/ui/common/popups/BottomMask';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** A press beside the panel, or the back key. */
  onClose: () => void;
  /** Takes most of the room, for content that scrolls. */
  isTall?: boolean;
  children: ReactNode;
}

/** Lies over the part of a page below the button that opened it, and dims what it leaves in sight. */
export const DropPanel = ({ onClose, isTall, children }: Props) => (
  <BottomMask onClose={onClose}>
    <View style={[styles.panel, isTall && styles.tall]}>{children}</View>
    <TouchableWithoutFeedback accessibilityLabel="关闭筛选" onPress={onClose}>
      <View style={styles.rest} />
    </TouchableWithoutFeedback>
  </BottomMask>
);

const styles = StyleSheet.create({
  panel: { maxHeight: '80%', backgroundColor: colors.white },
  tall: { height: '80%' },
  rest: { flex: 1 },
});
