import { closingActions } from './closingActions';
import { Modal } from './Modal';
import type { ModalAction } from './ModalCard';
import { modalStyles } from './modalStyles';
import { mountPopup } from './mountPopup';
import { useOpenUntilClosed } from './useOpenUntilClosed';

export interface ModalOperationViewProps {
  actions: ModalAction[];
  onAnimationEnd?: (visible: boolean) => void;
  /** True closes the list on a press of the back key, which never reaches the page. */
  onBackHandler?: () => boolean;
}

export function ModalOperationView({ actions, onAnimationEnd, onBackHandler }: ModalOperationViewProps) {
  const { visible, close } = useOpenUntilClosed();
  const askOwner = (decide: () => boolean) => () => {
    if (decide()) close();
    return true;
  };
  return (
    <Modal
      transparent
      operation
      maskClosable
      visible={visible}
      onClose={close}
      onBackHandler={onBackHandler && askOwner(onBackHandler)}
      onAnimationEnd={onAnimationEnd}
      style={modalStyles.operationContainer}
      bodyStyle={modalStyles.operationBody}
      footer={closingActions(actions, close)}
    />
  );
}

/** A card with a list of actions; a press beside it closes it. */
export function operation(actions: ModalAction[]) {
  mountPopup(onAnimationEnd => <ModalOperationView actions={actions} onAnimationEnd={onAnimationEnd} />);
}
