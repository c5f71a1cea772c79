import { Modal } from './Modal';
import type { ModalAction } from './ModalCard';
import { modalStyles } from './modalStyles';
import { mountPopup, useOpenUntilClosed } from './mountPopup';
import { useClosingActions } from './useClosingActions';

interface ModalOperationViewProps {
  actions: ModalAction[];
  onAnimationEnd?: (visible: boolean) => void;
  /** Decides whether the back key closes the list. The page never hears of the key. */
  onBackHandler?: () => boolean;
}

export function ModalOperationView({ actions, onAnimationEnd, onBackHandler }: ModalOperationViewProps) {
  const { visible, close } = useOpenUntilClosed();
  const footer = useClosingActions(actions, pressed => close(undefined, pressed));
  const onBack = () => {
    if (onBackHandler?.() ?? true) close();
    return true;
  };
  return (
    <Modal
      transparent
      operation
      maskClosable
      visible={visible}
      onClose={close}
      onBack={onBack}
      onAnimationEnd={onAnimationEnd}
      style={modalStyles.operationContainer}
      bodyStyle={modalStyles.operationBody}
      footer={footer}
    />
  );
}

/** A card with a list of actions. Gives the pressed one's text; a press beside it closes it without one. */
export function operation(actions: ModalAction[], options?: Pick<ModalOperationViewProps, 'onBackHandler'>) {
  return mountPopup<string>(onAnimationEnd => (
    <ModalOperationView {...options} actions={actions} onAnimationEnd={onAnimationEnd} />
  ));
}
