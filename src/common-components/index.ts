/** The common kit as pages use it. Its own files import each other directly. */
export { Button, type ButtonProps } from './Button';
export * from './icons';
export { KZModal } from './KZModal';
export * from './layout';
export * from './list';
export {
  CorvelPopup,
  type ModalAction,
  ModalAlertView,
  ModalOperationView,
  type PopupHandle,
  Portal,
  ToastView,
} from './popups';
export * from './primitives';
export { Stepper } from './Stepper';
export * from './theme';
export { useBackHandler } from './useBackHandler';
