export { StoreCardItem, type StoreCardItemProps } from './StoreCardItem';
export { StoreTitle, type StoreTitleProps } from './StoreTitle';
export { type NamedStore, showCopySheet } from './showCopySheet';
