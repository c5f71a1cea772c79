/*
 * Shows content without a card or header at an edge or in the middle of the screen. popupCenter
 * only adds styles and calls popupSimple, which mounts the view and removes it once Modal reports
 * that the closing animation has ended. The opener's promise settles earlier, when the closing
 * begins.
 */
import { type Ref, useImperativeHandle } from 'react';
import { textOrElement } from '../primitives/textOrElement';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles } from '../theme/Provider';
import { Modal, type ModalProps } from './Modal';
import { mountPopup, type PopupContent, type PopupHandle, useOpenUntilClosed } from './mountPopup';
import { popupStyles } from './popupStyles';

export interface PopupSimpleViewProps<Answer = unknown>
  extends Omit<ModalProps, 'visible' | 'popup' | 'transparent' | 'wrapStyle' | 'children' | 'onClose'> {
  ref?: Ref<PopupHandle>;
  content?: PopupContent<Answer>;
  /** Runs when the popup begins to close, however it was closed. */
  onMaskClose?: () => void;
  styles?: StyleOverrides<typeof popupStyles>;
}

export function PopupSimpleView<Answer>(props: PopupSimpleViewProps<Answer>) {
  const { ref, content, onMaskClose, styles: overrides, animationType = 'slide-down', ...rest } = props;
  const styles = useStyles(popupStyles, overrides);
  const { visible, close } = useOpenUntilClosed();
  // Every closing in this view passes here, with an answer from the content or without one, so
  // onMaskClose runs once for either.
  const leave = (answer?: Answer) => close(onMaskClose, answer);
  const onClose = () => leave();
  useImperativeHandle(ref, () => ({ onClose }));
  // The order of the props matters: a caller may switch maskClosable off, as it stands before the
  // spread, but can't replace what stands after it.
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
      {textOrElement(typeof content === 'function' ? content(leave) : content, [
        styles.contentText,
        styles.actionText,
        styles.dismissText,
      ])}
    </Modal>
  );
}

/** Content alone, which slides in and rests at an edge of the screen. */
export function popupSimple<Answer>({ onAnimationEnd, ...rest }: PopupSimpleViewProps<Answer>) {
  return mountPopup<Answer>(remove => (
    <PopupSimpleView
      {...rest}
      onAnimationEnd={visible => {
        // Removal comes first, so the caller hears of the end when the popup has been taken away.
        // With true, remove does nothing.
        remove(visible);
        onAnimationEnd?.(visible);
      }}
    />
  ));
}

/**
 * Both names are needed: slideDown is laid over modal for the default animation and would
 * otherwise move the content back to the top.
 */
const centred = {
  modal: { flex: 1, height: '100%', flexDirection: 'column', justifyContent: 'center' },
  slideDown: { justifyContent: 'center' },
} as const;

/** Content alone in the middle of the screen, on no ground of its own. */
export function popupCenter<Answer>({ styles, style, ...rest }: PopupSimpleViewProps<Answer>) {
  return popupSimple({
    ...rest,
    style: [{ backgroundColor: 'transparent' }, style],
    styles: { ...centred, ...styles },
  });
}
