import { useEffect, useRef } from 'react';
import type { ModalProps } from 'react-native';
import { Modal as WebModal } from 'react-native-web';
import { BackHandler } from './backHandler';

/** The back key asks an open window to close before it asks the page under it. */
export function Modal(props: ModalProps) {
  const { visible = true, onRequestClose } = props;
  const close = useRef(onRequestClose);
  close.current = onRequestClose;
  useEffect(() => {
    if (!visible) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      close.current?.(undefined as never);
      return true;
    });
    return () => subscription.remove();
  }, [visible]);
  return <WebModal {...props} />;
}
