import type { Unit } from '#/ui/sales/calendar/period';

/** What a district manager's figures are asked for. The days are written as "20261224". */
export interface AskedPeriod {
  date_start: string;
  date_end: string;
  date_type: Unit;
}
