import { bottomHeight } from '#/platform/screen';
import { Modal, type ModalProps } from '#/ui/common/popups/Modal';
import { CStyleSheet, Text } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { BottomShareWay, type ShareItem } from './BottomShareWay';

interface Props<Target> extends Pick<ModalProps, 'visible' | 'style'> {
  items: readonly Target[];
  onPress: (item: Target) => void;
  onClose: () => void;
}

/** A sheet of share targets that "取消" closes. */
export const ShareModal = <Target extends ShareItem>({ items, onPress, ...modal }: Props<Target>) => (
  <Modal popup maskClosable {...modal}>
    <BottomShareWay title="分享到" items={items} style={styles.ways} onPress={onPress} />
    <Text accessibilityRole="button" style={styles.cancel} onPress={modal.onClose}>
      取消
    </Text>
  </Modal>
);

const styles = CStyleSheet.create({
  ways: { paddingBottom: 0, backgroundColor: 'transparent' },
  cancel: {
    paddingBottom: bottomHeight,
    borderTopWidth: CStyleSheet.hairlineWidth,
    borderTopColor: colors.silver,
    fontSize: 16,
    lineHeight: 48,
    textAlign: 'center',
    color: colors.ink,
    backgroundColor: colors.white,
  },
});
