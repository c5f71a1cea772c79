import { popUpAnswerSheet } from './answerSheet';
import { popupCalendarList } from './calendar';
import { popupPicker } from './pickers';
import { Modal, type ModalProps, popupCenter, popupFunctions, toast } from './popups';

/** Popups for pages: a component, and functions that open one from anywhere in the code. */
export const KZModal = Object.assign((props: ModalProps) => <Modal {...props} />, {
  ...popupFunctions,
  popupCenter,
  toast,
  popupCalendarList,
  popupPicker,
  popUpAnswerSheet,
});
