import { FilterBean } from '../common/filter/model/FilterBean';
import type { FilterSelectResult, TabChoice } from '../common/filter/model/types';
import { kitData, type SalesFilterData, type SalesFilterTab } from './Filter';

type Type = SalesFilterTab['type'];
type Selection = FilterSelectResult['selectFilter'];

/** What is chosen in each tab until the user chooses. */
export const getDefaultActiveSelect = (filterData?: SalesFilterData): Selection =>
  new FilterBean({ data: kitData(filterData) }).defaultActive;

/** What a tab's header says of a choice, without its title. */
export const getActiveDesc = (choice: TabChoice | undefined, type: Type) => {
  const tab = {
    type,
    label: '',
    data: type === 'multi_filter' || type === 'flat_filter' ? { menu: [] } : [],
  };
  const active = choice && { tab: choice };
  return new FilterBean({ data: kitData({ tab: tab as SalesFilterTab }), active }).getActiveDesc('tab');
};
export const getActiveBaseHeaderDesc = (choice?: TabChoice) => getActiveDesc(choice, 'base_filter');
export const getActiveSortHeaderDesc = (choice?: TabChoice) => getActiveDesc(choice, 'sort_filter');
export const getActiveSelectHeaderDesc = (choice?: TabChoice) => getActiveDesc(choice, 'select_filter');
export const getActiveMultiHeaderDesc = (choice?: TabChoice) => getActiveDesc(choice, 'multi_filter');

/** A tab's choice as services take it; nothing without one. */
export const getHandledActiveItem = (
  choice: TabChoice | undefined,
  key: string,
  filterData: SalesFilterData,
) =>
  choice && key in filterData
    ? new FilterBean({ data: kitData(filterData), active: { [key]: choice } }).getHandledActiveSelect(key)
    : undefined;

/** The same for all tabs, in their order. */
export const getHandledActive = (activeSelect: Selection, filterData: SalesFilterData) =>
  Object.keys(filterData).map(key => getHandledActiveItem(activeSelect[key], key, filterData));
