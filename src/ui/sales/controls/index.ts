export { BottomMask, type BottomMaskProps } from '../../common/popups/BottomMask';
export { InfoPopup, type InfoPopupHandle, type InfoPopupProps } from './InfoPopup';
export { PopoverMenu, type PopoverMenuProps, type PopoverOption } from './PopoverMenu';
export { PriceNumber, type PriceNumberProps } from './PriceNumber';
export {
  SegmentedButtons,
  type SegmentedButtonsHandle,
  type SegmentedButtonsProps,
} from './SegmentedButtons';
export { SegmentProgress, type SegmentProgressProps } from './SegmentProgress';
