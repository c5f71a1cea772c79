/** The base kit as the apps and the other kits use it. */
export { ActionSheet, type ActionSheetProps } from './ActionSheet/ActionSheet';
export { ActionSheetItem, type ActionSheetItemProps } from './ActionSheet/ActionSheetItem';
export { CalendarPanel, type CalendarPanelProps } from './Calendar/CalendarPanel';
export { MonthCalendar, type MonthCalendarProps } from './Calendar/MonthCalendar';
export { PopupCalendar, type PopupCalendarProps } from './Calendar/PopupCalendar';
export { Carousel, type CarouselHandle, type CarouselProps } from './Carousel/Carousel';
export { CarouselItem, type CarouselItemProps } from './Carousel/CarouselItem';
export { Cell, type CellProps } from './Cell/Cell';
export { CellContent, CellGroup, type CellGroupProps } from './Cell/CellGroup';
export { Checkbox, type CheckboxProps } from './Choice/Checkbox';
export { CheckboxGroup, type CheckboxGroupHandle, type CheckboxGroupProps } from './Choice/CheckboxGroup';
export { Radio, type RadioProps } from './Choice/Radio';
export { RadioGroup, type RadioGroupProps } from './Choice/RadioGroup';
export { Collapse, type CollapseProps } from './Collapse/Collapse';
export { TapView, type TapViewProps } from './core/TapView';
export { Dialog, type DialogOption, type DialogProps } from './Dialog/Dialog';
export { type DialogConfig, DialogManager } from './Dialog/DialogManager';
export { DropdownItem, type DropdownItemProps } from './DropdownMenu/DropdownItem';
export { DropdownMenu, type DropdownMenuProps, DropMenuContext } from './DropdownMenu/DropdownMenu';
export { DropdownMenuItem, type DropdownMenuItemProps } from './DropdownMenu/DropdownMenuItem';
export { Field as TextInput, type FieldProps as TextInputProps } from './Field/Field';
export { GridItem, type GridItemProps } from './GridLayout/GridItem';
export { GridLayout, type GridLayoutProps } from './GridLayout/GridLayout';
export { Input, type InputProps } from './Input';
export { Icon, type IconProps } from './icons/Icon';
export type { IconName } from './icons/iconSvgMap';
export { List, type ListProps } from './List/List';
export { ListRow, type ListRowProps } from './List/ListRow';
export { NoticeBar, type NoticeBarProps } from './NoticeBar/NoticeBar';
export { DatePicker, type DatePickerProps } from './Picker/DatePicker';
export { Picker, type PickerProps } from './Picker/Picker';
export { Popover, type PopoverProps } from './Popover/Popover';
export { PopoverItem, type PopoverItemProps } from './Popover/PopoverItem';
export { PullRefresh, type PullRefreshProps } from './PullRefresh/PullRefresh';
export {
  RefreshIndicator,
  type RefreshIndicatorHandle,
  type RefreshIndicatorProps,
} from './PullRefresh/RefreshIndicator';
export { Overlay, type OverlayProps } from './popup/Overlay';
export { Popup, type PopupProps } from './popup/Popup';
export { PortalHost, PortalRef } from './popup/portal';
export { SearchBar, type SearchBarProps } from './SearchBar';
export { SegmentedControl, type SegmentedControlProps } from './SegmentedControl';
export { Stepper, type StepperProps } from './Stepper';
export { SwipeAction, type SwipeActionHandle, type SwipeActionProps } from './SwipeAction/SwipeAction';
export { Switch, type SwitchProps } from './Switch';
export { Tab, type TabProps } from './Tabs/Tab';
export { Tabs, type TabsProps } from './Tabs/Tabs';
export { Toast, type ToastConfig } from './Toast/Toast';
export { ThemeNew, WithTheme } from './theme';
export { Uploader, type UploaderFile, type UploaderProps } from './Uploader/Uploader';
