import { Modal, type ModalProps, popupFunctions } from '../common/popups';
import { popUpAnswerSheet } from './popUpAnswerSheet';

/** The popups of the sales apps. */
export const KZModal = Object.assign((props: ModalProps) => <Modal {...props} />, {
  ...popupFunctions,
  popUpAnswerSheet,
});
