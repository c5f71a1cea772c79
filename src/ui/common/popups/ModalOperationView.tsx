import { Modal } from './Modal';
import type { ModalAction } from './ModalCard';
import { modalStyles } from './modalStyles';
import { mountPopup, useOpenUntilClosed } from './mountPopup';
import { useClosingActions } from './useClosingActions';

interface ModalOperationViewProps {
  actions: ModalAction[];
  onAnimationEnd?: (visible: boolean) => void;
}

export function ModalOperationView({ actions, onAnimationEnd }: ModalOperationViewProps) {
  const { visible, close } = useOpenUntilClosed();
  const footer = useClosingActions(actions, pressed => close(undefined, pressed));
  return (
    <Modal
      transparent
      operation
      maskClosable
      visible={visible}
      onClose={close}
      onAnimationEnd={onAnimationEnd}
      style={modalStyles.operationContainer}
      bodyStyle={modalStyles.operationBody}
      footer={footer}
    />
  );
}

/** A card with a list of actions. Gives the pressed one's text; a press beside it closes it without one. */
export function operation(actions: ModalAction[]) {
  return mountPopup<string>(onAnimationEnd => (
    <ModalOperationView actions={actions} onAnimationEnd={onAnimationEnd} />
  ));
}
