export { NoticeBar, SearchBar } from './bars';
export { Cell, CellGroup, type CellProps } from './cells';
export { ListItem, type ListItemProps } from './ListItem';
