import { popUpAnswerSheet } from './answerSheet/popUpAnswerSheet';
import { popupCalendarList } from './calendar/PopupCalendarList';
import { popupPicker } from './pickers/Picker';
import { Modal, type ModalProps } from './popups/Modal';
import { popupCenter } from './popups/PopupSimpleView';
import { popupFunctions } from './popups/popupFunctions';
import { toast } from './popups/ToastView';

/** Popups for pages: a component, and functions that open one from anywhere in the code. */
export const KZModal = Object.assign((props: ModalProps) => <Modal {...props} />, {
  ...popupFunctions,
  popupCenter,
  toast,
  popupCalendarList,
  popupPicker,
  popUpAnswerSheet,
});
