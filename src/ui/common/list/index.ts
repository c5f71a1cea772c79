export { AutoUIListAdapter } from './AutoUIListAdapter';
export { ListAdapter, type ListAdapterOptions, type LoadStatus, type StatusListener } from './ListAdapter';
export { listStyles } from './listStyles';
export { StateFlatList, type StateFlatListProps } from './StateFlatList';
