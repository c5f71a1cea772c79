import { Modal, type ModalProps } from '../common/popups/Modal';
import { popupFunctions } from '../common/popups/popupFunctions';
import { popUpAnswerSheet } from './popUpAnswerSheet';

/** The popups of the sales apps. */
export const KZModal = Object.assign((props: ModalProps) => <Modal {...props} />, {
  ...popupFunctions,
  popUpAnswerSheet,
});
