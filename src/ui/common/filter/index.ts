export { Filter, type FilterProps } from './Filter';
export { FilterHeader, type FilterHeaderProps } from './FilterHeader';
export { LevelOne } from './levels/LevelOne';
export { LevelTwo } from './levels/LevelTwo';
export { FilterBean, type FilterSource } from './model/FilterBean';
export type {
  FilterCategory,
  FilterData,
  FilterGroup,
  FilterMenuItem,
  FilterSelectResult,
  FilterTab,
  HandledSelect,
  HeaderStatusEntry,
  LevelGroup,
} from './model/types';
export { BaseFilter } from './panels/BaseFilter';
export { FlatFilter } from './panels/FlatFilter';
export { SortFilter } from './panels/SortFilter';
