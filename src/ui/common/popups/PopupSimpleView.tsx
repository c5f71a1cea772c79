import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { textOrElement } from '../primitives/textOrElement';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import { Modal, type ModalProps } from './Modal';
import { mountPopup, type PopupHandle, type PopupOptions } from './mountPopup';
import { popupStyles } from './popupStyles';
import { useOpenUntilClosed } from './useOpenUntilClosed';

export interface PopupSimpleViewProps
  extends Omit<ModalProps, 'visible' | 'popup' | 'transparent' | 'wrapStyle' | 'children' | 'onClose'> {
  ref?: Ref<PopupHandle>;
  content?: ReactNode;
  /** Runs when the popup begins to close, however it was closed. */
  onMaskClose?: () => void;
  styles?: StyleOverrides<typeof popupStyles>;
}

export function PopupSimpleView(props: PopupSimpleViewProps) {
  const { ref, content, onMaskClose, styles: overrides, animationType = 'slide-down', ...rest } = props;
  const styles = useStyles(popupStyles, overrides);
  const { visible, close } = useOpenUntilClosed();
  const onClose = () => close(onMaskClose);
  useImperativeHandle(ref, () => ({ onClose }));
  return (
    <Modal
      maskClosable
      {...rest}
      popup
      animationType={animationType}
      visible={visible}
      wrapStyle={[styles.modal, animationType === 'slide-down' && styles.slideDown]}
      onClose={onClose}
    >
      {textOrElement(content, [styles.contentText, styles.actionText, styles.dismissText])}
    </Modal>
  );
}

export type SimpleOptions = PopupOptions & PopupSimpleViewProps;

/** Content alone, which slides in and rests at an edge of the screen. */
export function popupSimple({ isBackRemove, onAnimationEnd, ...rest }: SimpleOptions) {
  mountPopup(
    remove => (
      <PopupSimpleView
        {...rest}
        onAnimationEnd={visible => {
          remove(visible);
          onAnimationEnd?.(visible);
        }}
      />
    ),
    isBackRemove,
  );
}

const centred = {
  modal: { flex: 1, height: '100%', flexDirection: 'column', justifyContent: 'center' },
  slideDown: { justifyContent: 'center' },
} as const;

/** Content alone in the middle of the screen, on no ground of its own. */
export function popupCenter({ styles, style, ...rest }: SimpleOptions) {
  popupSimple({
    ...rest,
    style: [{ backgroundColor: 'transparent' }, style],
    styles: { ...centred, ...styles },
  });
}
