export { DropDownList, type DropDownListProps } from './DropDownList';
export { DropMenu, type DropMenuProps } from './DropMenu';
export { Item, type ItemProps, TouchItem, type TouchItemProps } from './Item';
