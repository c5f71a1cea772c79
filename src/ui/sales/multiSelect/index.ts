export { MultiSelectModal, type MultiSelectModalProps } from './MultiSelectModal';
export { MultiSelectView, type MultiSelectViewProps, type SelectItem } from './MultiSelectView';
