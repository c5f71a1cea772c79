import { useEffect, useRef } from 'react';
import type { ModalProps } from 'react-native';
import { Modal as WebModal } from 'react-native-web';
import { useIsOnTop } from '../openModules';
import { listen } from './backHandler';

/** The back key asks an open window to close before it asks the page under it, unless another module covers both. */
export function Modal(props: ModalProps) {
  const { visible = true, onRequestClose } = props;
  const close = useRef(onRequestClose);
  close.current = onRequestClose;
  const isOnTop = useRef(useIsOnTop()).current;
  useEffect(() => {
    if (!visible) return;
    const call = () => {
      if (!isOnTop()) return false;
      close.current?.(undefined as never);
      return true;
    };
    return listen({ call, inWindow: true }).remove;
  }, [visible, isOnTop]);
  return <WebModal {...props} />;
}
