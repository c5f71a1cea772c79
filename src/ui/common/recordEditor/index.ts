export type { EditedRecord, FieldSetting, FieldSettings } from './fields';
export { MultiInput, type MultiInputProps } from './MultiInput';
export { MultiModal, POPUP_CONFIG_KEY, popupConfig } from './MultiModal';
