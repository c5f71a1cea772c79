export { PickerOpener } from '#/ui/base/Picker/PickerOpener';
export { DatePicker, type DatePickerProps, DatePickerView } from './DatePicker';
export { FlatPicker, type FlatPickerProps } from './FlatPicker';
export { type CascadeNode, type CascadeValue, getInitializedConfig } from './FlatPickerAdapter';
export { FlatPickerView, type FlatPickerViewProps } from './FlatPickerView';
export { Picker, type PickerProps, popupPicker } from './Picker';
