/*
 * Holds the state of a filter bar: the confirmed choices, an unconfirmed reset laid over them, and
 * which tab is open. A tap goes through `press`, which closes, flips a toggle, or opens a calendar
 * or panel. A choice ends in `choose`, which stores it, closes and tells the owner, while `reset`
 * can leave a draft that closing throws away. New `data` or `activeSelect` from the owner replaces
 * both choices and draft.
 */
import { useRef, useState } from 'react';
import { throttle } from '#/platform/functions';
import { popupCalendarList } from '../calendar/PopupCalendarList';
import type { FilterProps } from './Filter';
import { FilterBean } from './model/FilterBean';
import { SelectFilterBean } from './model/tabBeans';
import type { DateFilterData, FilterData, SelectChoice, TabChoice } from './model/types';
import type { FilterRules } from './rules';

/**
 * One shared object, because the check on `taken` compares by identity: a fresh `{}` per render
 * would differ each time and render without end.
 */
const noTabs: FilterData = {};

/** What is chosen in a filter bar's tabs, and which of them is open. A panel opens once `placePanel` is done. */
export function useFilterTabs(props: FilterProps & { rules: FilterRules }, placePanel?: () => Promise<void>) {
  const { data = noTabs, activeSelect, rules } = props;
  const [openKey, setOpenKey] = useState('');
  /** The panel that shows, also while it closes. */
  const [panelKey, setPanelKey] = useState('');
  const createBean = () => new FilterBean({ ...props, data, active: activeSelect });
  const [chosen, setChosen] = useState(createBean);
  /** What was reset in the open panel, until it is confirmed. */
  const [draft, setDraft] = useState<FilterBean>();
  const bean = draft ?? chosen;
  const [taken, setTaken] = useState({ data, activeSelect });
  // Runs during the render, so no old choices are painted beside new tabs. An open tab that the
  // new data lacks is closed.
  if (taken.data !== data || taken.activeSelect !== activeSelect) {
    setTaken({ data, activeSelect });
    setChosen(createBean());
    setDraft(undefined);
    if (!data[openKey]) setOpenKey('');
  }

  const close = () => {
    setOpenKey('');
    setDraft(undefined);
  };
  const choose = (key: string, choice: TabChoice) => {
    // Builds on `chosen`, not on the draft.
    const next = chosen.updateActive(key, choice);
    setChosen(next);
    close();
    props.onSelect?.(next.result({ key, choice }));
  };
  const reset = (key: string) => {
    if (props.resetType === 'default') setDraft(bean.resetTargetTabActiveToDefault(key));
    props.onReset?.({ activeFilterKey: key });
  };
  // The calendar outlives the render that opened it, so its answers go through this ref to the
  // newest closures.
  const latest = useRef({ choose, reset });
  latest.current = { choose, reset };

  const openCalendar = async (key: string, { minDate, maxDate, dateType, maxRange }: DateFilterData) => {
    const days = await popupCalendarList({
      minDate,
      maxDate,
      maxRange,
      chooseType: dateType,
      days: bean.getActiveSelect(key) as string[] | undefined,
      onReset: () => latest.current.reset(key),
    });
    if (days) latest.current.choose(key, [...days]);
    else close();
  };

  const press = async (key: string) => {
    const tab = bean.data[key];
    const isToggle = tab.type === 'select_filter';
    // While something is open, a tap on a toggle just closes it and doesn't flip the toggle.
    if (openKey === key || (openKey && isToggle)) {
      close();
    } else if (isToggle) {
      const active = bean.getActiveSelect(key) as SelectChoice | undefined;
      props.onChange?.();
      choose(key, new SelectFilterBean({ data: tab.data, active }).next);
    } else {
      setDraft(undefined);
      if (tab.type === 'date_filter') openCalendar(key, tab.data);
      else {
        if (placePanel) await placePanel();
        setPanelKey(key);
      }
      setOpenKey(key);
    }
  };
  // Made once, so the pause survives renders; the action comes as an argument, so a tap still runs
  // the `press` of its own render.
  const [takeTap] = useState(() => throttle((act: () => void) => act(), rules.tapPause));

  return {
    bean,
    openKey,
    panelKey,
    close,
    choose,
    reset,
    press: (key: string) => takeTap(() => press(key)),
  };
}
