export { RadioItem, type RadioItemProps } from './RadioItem';
export { SelectableList, type SelectableListProps } from './SelectableList';
export { SelectList, type SelectListProps } from './SelectList';
export type { Selection, SelectionHandle } from './useSelectableRows';
