export { NoticeBar, SearchBar } from './bars';
export { Cell, CellGroup, type CellProps } from './cells';
export { DeletableTag, DeletableTagRow } from './DeletableTags';
export { ListItem, type ListItemProps } from './ListItem';
