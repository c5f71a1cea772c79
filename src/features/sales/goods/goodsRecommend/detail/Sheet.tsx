import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { Modal } from '#/ui/common/popups/Modal';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';

interface Props {
  title: string;
  isOpen: boolean;
  onClose: () => void;
  children: ReactNode;
  /** Stays in sight below. */
  footer?: ReactNode;
}

/** Slides up from the bottom and grows with what it shows, as far as some of the page stays in sight. */
export function Sheet({ title, isOpen, onClose, children, footer }: Props) {
  const { height } = useWindowDimensions();
  return (
    <Modal
      popup
      visible={isOpen}
      maskClosable
      style={[styles.sheet, { maxHeight: 0.7 * height }]}
      onClose={onClose}
    >
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <IconButton
          label="关闭"
          icon="icon/new/icon_grey_close"
          size={14}
          style={styles.close}
          onPress={onClose}
        />
      </View>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {footer}
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  head: { height: 52, justifyContent: 'center' },
  title: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  close: { position: 'absolute', right: 16 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: 16, paddingBottom: bottomHeight + 16 },
});
