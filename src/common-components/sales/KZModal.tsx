import { Modal, type ModalProps, popupFunctions } from '../popups';

/** The popups of the sales apps. */
export const KZModal = Object.assign((props: ModalProps) => <Modal {...props} />, popupFunctions);
