import { useEffect, useRef, useState } from 'react';

/** What visits are asked for: the key is the gateway's. */
export const periods = [
  { key: 1, value: 'TODAY', text: '今日' },
  { key: 4, value: 'YESTERDAY', text: '昨日' },
  { key: 2, value: 'WEEK', text: '本周' },
  { key: 3, value: 'MONTH', text: '本月' },
  { key: 5, value: 'CUSTOM', text: '自定义' },
] as const;

type Period = (typeof periods)[number];

export interface PeriodSearch {
  periodKey: number;
  /** The first and the last day, as "YYYY-MM-DD", of a period that the user made up. */
  dateRange?: [string, string];
}

/** The same as the operations know it. */
export const dateFields = ({ dateRange }: Pick<PeriodSearch, 'dateRange'>) =>
  dateRange ? { start_date: dateRange[0], end_date: dateRange[1] } : {};

/**
 * A choice of a period. `onSearch` hears of the first one at once, of another when it is chosen, and of the user's own
 * when he has said which days he means.
 */
export function usePeriod(
  onSearch: (search: PeriodSearch) => void,
  first: PeriodSearch = { periodKey: periods[0].key },
) {
  const [current, setCurrent] = useState<Period>(
    () => periods.find(({ key }) => key === Number(first.periodKey)) ?? periods[0],
  );
  const [isAsking, setIsAsking] = useState(false);
  const latest = useRef(onSearch);
  latest.current = onSearch;
  // biome-ignore lint/correctness/useExhaustiveDependencies: it begins once
  useEffect(() => {
    latest.current(first);
  }, []);

  return {
    current,
    choose(period: Period) {
      setCurrent(period);
      if (period.value === 'CUSTOM') setIsAsking(true);
      else if (period !== current) onSearch({ periodKey: period.key });
    },
    /** For the `DateRangePopup` beside the choice. */
    popup: {
      visible: isAsking,
      onClose: () => setIsAsking(false),
      onConfirm: ([start, end]: string[]) =>
        onSearch({ periodKey: current.key, dateRange: [start, end ?? start] }),
    },
  };
}
