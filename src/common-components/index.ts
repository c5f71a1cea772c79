/** The common kit as pages use it. Its own files import each other directly. */
export { Toast } from '#/corvel';
export { Button, type ButtonProps } from './Button';
export { ConfirmBtns, type ConfirmBtnsProps } from './ConfirmBtns';
export { Countdown, type CountdownProps } from './Countdown';
export * from './calendar';
export { DragFloatView, type DragFloatViewProps, type FloatSide } from './DragFloatView';
export * from './display';
export * from './drawing';
export * from './forms';
export * from './icons';
export { KZModal } from './KZModal';
export * from './layout';
export * from './list';
export * from './menus';
export { Progress, type ProgressProps, type ProgressSegment } from './Progress';
export * from './pickers';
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
export { PushAlert } from './push';
export { RunningLamp, type RunningLampProps } from './RunningLamp';
export * from './recordEditor';
export * from './rows';
export { Stepper } from './Stepper';
export { Step, Steps } from './Steps';
export * from './selection';
export * from './sliders';
export * from './tables';
export * from './tabs';
export * from './tags';
export * from './theme';
export { useBackHandler } from './useBackHandler';
