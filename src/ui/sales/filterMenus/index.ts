export { DropFilter, type DropFilterProps } from './DropFilter';
export { type FilterMenu, FilterMenuBar, type FilterMenuBarProps } from './FilterMenuBar';
export { type FilterBody, FilterModal, type FilterModalProps } from './FilterModal';
export { MultiModuleFilter, type MultiModuleFilterProps } from './MultiModuleFilter';
export { ScrollTabBar, type ScrollTabBarProps } from './ScrollTabBar';
export { TaskTypePicker, type TaskTypePickerProps } from './TaskTypePicker';
