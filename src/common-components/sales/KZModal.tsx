import { alert, Modal, type ModalProps, operation, popup, popupM, popupSimple, prompt } from '../popups';

/** The popups of the sales apps. */
export const KZModal = Object.assign((props: ModalProps) => <Modal {...props} />, {
  alert,
  prompt,
  operation,
  popup,
  popupM,
  popupSimple,
});
