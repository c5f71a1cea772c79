export { Filter, type FilterHandle, type FilterProps } from './Filter';
export { FilterPanel, type FilterPanelProps } from './FilterPanel';
export { LeftOption, RightOption, Section, type SectionProps } from './options';
export { ResetSubmit } from './ResetSubmit';
export type { ChosenOptions, FilterOption, OptionGroup } from './types';
