import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { Modal } from '#/ui/common/popups/Modal';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';

interface Props {
  isModalVisible?: boolean;
  /** The user has closed it; it goes once the owner clears `isModalVisible`. */
  onVisibleChange: (isVisible: false) => void;
  /** Only "common" has a header. */
  header?: { type?: 'common'; title?: string };
  /** What it shows. */
  modalDom?: ReactNode;
  modalBackgroundColor?: string;
}

/** A sheet with a title and a close mark, which its owner opens and closes. */
export function BottomModal({
  isModalVisible = false,
  onVisibleChange,
  header,
  modalDom,
  modalBackgroundColor = 'rgba(0,0,0,0.6)',
}: Props) {
  const close = () => onVisibleChange(false);
  return (
    <Modal
      popup
      maskClosable
      visible={isModalVisible}
      maskStyle={{ backgroundColor: modalBackgroundColor }}
      style={styles.sheet}
      onClose={close}
    >
      {header?.type === 'common' && (
        <View style={styles.header}>
          <Text style={styles.title}>{header.title}</Text>
          <IconButton label="关闭" icon="icon/close_gray" size={14} onPress={close} />
        </View>
      )}
      {modalDom}
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: {
    paddingBottom: bottomHeight,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.white,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  title: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: colors.ink },
});
