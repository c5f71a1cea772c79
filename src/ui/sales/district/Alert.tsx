/*
 * Shows a centred card with a title, a scrolling body, a confirm button and a close icon, on top
 * of a mask. It keeps no state of its own: the buttons and the mask just call back, and the parent
 * has to stop drawing it to make it go away.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { TouchableOpacity } from '#/ui/base/core/touchables';
import { Button } from '#/ui/sales/Button';
import { CommonIcon } from '../../common/icons/CommonIcon';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../../common/layout/measures';
import { BottomMask } from '../../common/popups/BottomMask';
import { colors } from '../../common/theme/colors';

interface AlertProps {
  title?: string;
  /**
   * Confirming doesn't call onClose as well, so a parent that wants both has to close the card
   * here.
   */
  onConfirm?: () => void;
  onClose?: () => void;
  children?: ReactNode;
}

/** A card with an explanation, over all that its parent holds. It shows as long as the page draws it. */
export function Alert({ title, onConfirm, onClose, children }: AlertProps) {
  return (
    <BottomMask style={styles.overlay} onClose={() => onClose?.()}>
      <View style={styles.card}>
        <Text style={styles.title}>{title}</Text>
        <ScrollView showsVerticalScrollIndicator={false}>{children}</ScrollView>
        <Button type="primary" style={styles.button} onPress={onConfirm}>
          知道了
        </Button>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={10}
          style={styles.close}
          onPress={onClose}
        >
          <CommonIcon name="ic_close" size={14} color={colors.grey} />
        </TouchableOpacity>
      </View>
    </BottomMask>
  );
}

/**
 * The card leaves 30 at either side, and its height limit makes long content scroll. The close
 * icon reaches 17 + 14 = 31 in from the right edge, so the title's margin of 36 keeps clear of it.
 */
const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center' },
  card: {
    width: DEVICE_WIDTH - 60,
    maxHeight: DEVICE_HEIGHT - 320,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  title: {
    marginTop: 24,
    marginBottom: 8,
    marginHorizontal: 36,
    textAlign: 'center',
    fontSize: 16,
    fontWeight: 'bold',
    color: colors.black,
  },
  button: { margin: 16, marginBottom: 20, borderRadius: 3 },
  close: { position: 'absolute', top: 17, right: 17 },
});
