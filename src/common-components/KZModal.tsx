import { popupCalendarList } from './calendar';
import { popupPicker } from './pickers';
import {
  alert,
  Modal,
  type ModalProps,
  operation,
  popup,
  popupCenter,
  popupM,
  popupSimple,
  prompt,
  toast,
} from './popups';

/** Popups for pages: a component, and functions that open one from anywhere in the code. */
export const KZModal = Object.assign((props: ModalProps) => <Modal {...props} />, {
  alert,
  prompt,
  operation,
  popup,
  popupM,
  popupCenter,
  popupSimple,
  toast,
  popupCalendarList,
  popupPicker,
});
