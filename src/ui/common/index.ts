/**
 * All that the kit offers. Driver pages import from the folders and files themselves, so that a page loads only what it
 * draws. Sales pages import from `sales`, which is the same with a few other defaults.
 */
export { Toast } from '#/ui/base';
export { useBackHandler } from '#/ui/base/core/useBackHandler';
export { AnswerSheetContent, type AnswerSheetContentProps } from './answerSheet';
export { Button, type ButtonProps } from './Button';
export { ConfirmBtns, type ConfirmBtnsProps } from './ConfirmBtns';
export { Countdown, type CountdownProps } from './Countdown';
export * from './calendar';
export * from './cards';
export { DragFloatView, type DragFloatViewProps, type FloatSide } from './DragFloatView';
export * from './display';
export * from './drawing';
export * from './filter';
export * from './forms';
export * from './guide';
export * from './icons';
export { KZModal } from './KZModal';
export * from './layout';
export * from './list';
export * from './menus';
export { Progress, type ProgressProps, type ProgressSegment } from './Progress';
export * from './pickers';
export {
  CorvelPopup,
  confirm,
  type ModalAction,
  ModalAlertView,
  ModalOperationView,
  type PopupHandle,
  Portal,
  ToastView,
} from './popups';
export * from './primitives';
export { PushAlert } from './push';
export * from './quotas';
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
