export { FormCardPage, type FormCardPageProps } from './FormCardPage';
export { Item, type ItemProps } from './Item';
export type { TipInfo, ValueType } from './ItemValue';
export { List, type ListProps } from './List';
export { PickerForCrmBase, type PickerForCrmBaseProps } from './PickerForCrmBase';
