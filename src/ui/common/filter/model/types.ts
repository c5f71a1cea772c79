import type { ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import type { StyleOverrides } from '../../theme/mergeStyles';
import type { ViewStyle } from '../../theme/resolve';

export type Key = string | number;
/** Chosen keys by the key of the question that they answer. */
export type KeyMap = Record<string, Key[]>;

export interface FilterMenuItem {
  key: Key;
  label: string;
  /** Chosen until the user chooses. */
  isDefault?: boolean;
  /** Stands alone among the choices. */
  unique?: boolean;
  /** A sub-category whose items the page loads when it is opened. */
  needQuery?: boolean;
  /** The items of a sub-category. */
  menu?: FilterMenuItem[];
}

export interface FilterGroup {
  key: string;
  label?: string;
  multi?: boolean;
  menu?: FilterMenuItem[];
}

/** One question of a level filter. The type tells how it is answered, and which of the other fields count. */
export interface FilterCategory {
  key?: string;
  label?: string;
  /** Check boxes, two of several steps, two numbers, items of sub-categories, or days. */
  type?: 'default' | 'step' | 'drag' | 'sort' | 'date';
  multi?: boolean;
  required?: boolean;
  /** Categories with the same one exclude each other. */
  mutexKey?: string;
  menu?: FilterMenuItem[];
  /** The steps that are chosen at first. */
  startKey?: Key;
  endKey?: Key;
  min?: number;
  max?: number;
  unit?: string;
  stepLength?: number;
  toFixed?: number;
  /** An end may be left open, for whatever lies beyond `min` or `max`, and has a text for that. */
  releaseMin?: boolean;
  releaseMax?: boolean;
  minLabel?: string;
  maxLabel?: string;
  /** The numbers that are chosen at first. */
  start?: number;
  end?: number;
  startMax?: number;
  endMin?: number;
  dates?: string[];
}

export interface LevelGroup {
  key?: string;
  label?: string;
  canFold?: boolean;
  isFold?: boolean;
  category: FilterCategory[];
}

export interface DateFilterData {
  key: string;
  dates?: string[];
  minDate?: string;
  maxDate?: string;
  /** A range unless it is "day". */
  dateType?: 'range' | 'day';
  maxRange?: number;
}

export type LevelDisplay = 'flat' | 'tab' | 'navigate';

/** One tab of the filter bar. */
export type FilterTab = {
  label: string;
  displayType?: LevelDisplay;
  /** Stands in the header between the chosen items of one group. */
  itemSeparator?: string;
} & (
  | { type: 'base_filter' | 'sort_filter'; data: FilterGroup[] }
  | { type: 'multi_filter' | 'flat_filter' | 'select_filter'; data: FilterGroup }
  | { type: 'date_filter'; data: DateFilterData }
  | { type: 'level_two'; data: LevelGroup[] }
  | { type: 'level_one'; data: FilterCategory[] }
  | { type: 'level_zero'; data: FilterCategory }
);
export type FilterType = FilterTab['type'];

/** The tabs of a filter bar by their keys, in their order. */
export type FilterData = Record<string, FilterTab>;

export interface SortChoice {
  category?: FilterGroup | null;
  item?: FilterMenuItem | null;
}
export interface SelectChoice {
  /** -1 for none. */
  itemIndex: number;
  item?: FilterMenuItem;
}
export interface StepChoice {
  startItem?: FilterMenuItem;
  endItem?: FilterMenuItem;
}
export interface DragChoice {
  start?: number;
  end?: number;
  /** The end is open. */
  releaseMin?: boolean;
  releaseMax?: boolean;
  unit?: string;
}
/** Chosen items by their sub-category. */
export interface SubCategoryChoice {
  active: Record<string, FilterMenuItem[]>;
}
export type CategoryChoice = FilterMenuItem[] | StepChoice | DragChoice | SubCategoryChoice | string[];
export type LevelOneChoice = Record<string, CategoryChoice>;
export interface GroupChoice {
  isFold?: boolean;
  active: LevelOneChoice;
}
export type LevelTwoChoice = Record<string, GroupChoice>;

/** What is chosen in a tab; its type tells in which form. */
export type TabChoice =
  | Record<string, FilterMenuItem[]>
  | SortChoice
  | SelectChoice
  | CategoryChoice
  | LevelOneChoice
  | LevelTwoChoice;

interface HandledSubCategory {
  key: string;
  active: Key[];
}
type HandledCategory =
  | { type: 'default'; key: string; active: Key[] }
  | { type: 'step'; key: string; active: { start?: Key; end?: Key } }
  | { type: 'drag'; key: string; active: DragChoice }
  | { type: 'sort'; key: string; active: HandledSubCategory[] }
  | { type: 'date'; key: string; active: string[] };

/** What is chosen in a tab, in keys alone, for the parameters of requests. */
export type HandledSelect = { key: string } & (
  | { filterType: 'base_filter'; data: { key: string; selected: Key[] }[] }
  | { filterType: 'sort_filter'; data?: { category: string; selected: Key } }
  | { filterType: 'multi_filter' | 'flat_filter'; data: Key[] }
  | { filterType: 'select_filter'; data?: Key }
  | { filterType: 'level_two'; data: { key: string; active: HandledCategory[]; isFold?: boolean }[] }
  | { filterType: 'level_one'; data: HandledCategory[] }
  | { filterType: 'level_zero' | 'date_filter'; data?: HandledCategory }
);

/** What the filter bar reports: the whole choice in several forms, and what has changed. */
export interface FilterSelectResult {
  /** By tab, to be handed back as `activeSelect`. */
  selectFilter: Record<string, TabChoice>;
  selectFilterItem: TabChoice;
  handledSelect: HandledSelect[];
  /** Empty when nothing has changed. */
  handledSelectItem: HandledSelect | Record<string, never>;
  /** The tab that has changed. */
  activeFilterKey: string;
  deepestActive: KeyMap;
  /** The chosen texts, for reports of clicks. */
  clickParams: Record<string, string>;
  /** For the service, which may hand it back to restore the choice. */
  serverActive: Record<string, KeyMap>;
}

export interface HeaderStatusEntry {
  title: string;
  /** What is chosen; empty for nothing. */
  name: string;
  status: 'close' | 'open' | 'sortDown' | 'sortUp';
  type: FilterType;
  activeCount: number;
}

/** What a page sets for the panel of one tab. */
export interface FilterPanelConfig {
  checkBox?: { columns?: number };
  sort?: { style?: StyleProp<ViewStyle>; styles?: StyleOverrides };
}

export interface FilterPageHooks {
  /** Loads the items of a sub-category that has none yet. */
  getQueryItems?: (query: { item: FilterMenuItem; type: 'sort' }) => Promise<FilterMenuItem[] | undefined>;
  /** Drawn where there is nothing to choose. */
  renderEmpty?: (place: { type: 'sort' }) => ReactNode;
}
