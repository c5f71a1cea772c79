import { createContext, useContext } from 'react';
import type { FilterPageHooks, FilterPanelConfig } from './model/types';
import { driverRules, type FilterRules } from './rules';

/** What the page and the bar tell the panel that is open. */
interface FilterContextValue extends FilterPageHooks {
  rules: FilterRules;
  config?: FilterPanelConfig;
  /** The bar keeps the tab that a panel with tabs was left on. */
  localConfig?: {
    activeLLevelTwoTabIndex?: number;
    changeLevelTwoActiveTabIndex: (index: number) => void;
  };
}

const filterContext = createContext<FilterContextValue>({ rules: driverRules });

export const FilterProvider = filterContext.Provider;
export const useFilterContext = () => useContext(filterContext);
