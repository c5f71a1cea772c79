import { useMemo } from 'react';
import { shortened } from '#/platform/functions';
import { type FilterProps, Filter as KitFilter } from '../common/filter/Filter';
import { withoutGaps } from '../common/filter/model/FilterBean';
import type { FilterData, FilterMenuItem, FilterSelectResult, FilterTab } from '../common/filter/model/types';
import type { FilterRules } from '../common/filter/rules';
import { StatusBarHeight } from '../common/layout/measures';
import { Form } from './Form';

type TabOf<Type extends FilterTab['type']> = Extract<FilterTab, { type: Type }>;

/** The tabs of the sales apps. Their menus may lack keys, and one that takes turns is a plain list. */
export type SalesFilterTab =
  | TabOf<'base_filter' | 'sort_filter'>
  | { type: 'multi_filter'; label: string; data: { multi?: boolean; menu: FilterMenuItem[] } }
  | { type: 'flat_filter'; label: string; data: { menu: FilterMenuItem[] } }
  | { type: 'select_filter'; label: string; data: FilterMenuItem[] };
export type SalesFilterData = Record<string, SalesFilterTab>;

const rules: FilterRules = {
  tapPause: 0,
  panelHeight: windowHeight => windowHeight / 2 - 44 - StatusBarHeight,
  keepsPlace: true,
  showCount: false,
  headerText: text => shortened(text, 5),
  smallMarks: true,
  CheckBox: Form.CheckBox,
  showTicks: true,
  confirmSort: true,
};

function kitTab(key: string, tab: SalesFilterTab): FilterTab {
  if (tab.type === 'select_filter') return { ...tab, data: { key, menu: tab.data } };
  if (tab.type === 'multi_filter' || tab.type === 'flat_filter')
    return { ...tab, data: { key, ...tab.data } };
  return { ...tab, itemSeparator: '/' };
}
export const kitData = (data: SalesFilterData = {}): FilterData =>
  Object.fromEntries(Object.entries(withoutGaps(data)).map(([key, tab]) => [key, kitTab(key, tab)]));

/** What sales pages learn of a choice. */
export type SalesFilterResult = Pick<
  FilterSelectResult,
  'selectFilter' | 'selectFilterItem' | 'handledSelect' | 'handledSelectItem' | 'activeFilterKey'
>;

interface SalesFilterProps
  extends Pick<FilterProps, 'onReset' | 'modalMode' | 'headerType' | 'style' | 'styles'> {
  data?: SalesFilterData;
  onSelect?: (result: SalesFilterResult) => void;
  /** What is chosen at first. Later choices only count together with other tabs. */
  activeSelect?: FilterProps['activeSelect'];
}

function SalesFilter({ data, activeSelect, ...props }: SalesFilterProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the bar keeps the user's choice until it gets other tabs
  const start = useMemo(() => ({ data: kitData(data), activeSelect }), [data]);
  return <KitFilter {...props} {...start} rules={rules} />;
}

/** The filter bar of the sales apps. */
export const Filter = Object.assign(SalesFilter, {
  getDefaultActive: (data?: SalesFilterData): SalesFilterResult => KitFilter.getDefaultActive(kitData(data)),
});
