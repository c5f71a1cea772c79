import type { ComponentType } from 'react';
import { Modal, type ModalProps } from '../common/popups/Modal';

type Look = Pick<ModalProps, 'popup' | 'transparent' | 'animationType' | 'maskClosable'>;
type Opened = Pick<ModalProps, 'visible' | 'onClose' | 'onAnimationEnd'>;

/** Shows a component over the page while it is `visible`. It gets `onClose` too, for a button of its own. */
export const withModal =
  (look: Look = { maskClosable: true }) =>
  <Props extends object>(Component: ComponentType<Props>) =>
  ({ visible, onAnimationEnd, ...props }: Props & Opened) => (
    <Modal {...look} visible={visible} onClose={props.onClose} onAnimationEnd={onAnimationEnd}>
      <Component {...(props as unknown as Props)} />
    </Modal>
  );
