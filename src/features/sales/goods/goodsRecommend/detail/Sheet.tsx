import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { Modal } from '#/ui/common/popups/Modal';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';

interface Props {
  title: string;
  /** How much of the window it covers. */
  part?: number;
  isOpen: boolean;
  onClose: () => void;
  children: ReactNode;
  /** Stays in sight below. */
  footer?: ReactNode;
}

/** Slides up from the bottom over a part of the page. */
export function Sheet({ title, part = 0.6, isOpen, onClose, children, footer }: Props) {
  const { height } = useWindowDimensions();
  return (
    <Modal
      popup
      visible={isOpen}
      maskClosable
      style={[styles.sheet, { height: part * height }]}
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
  scroll: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: bottomHeight + 16 },
});
