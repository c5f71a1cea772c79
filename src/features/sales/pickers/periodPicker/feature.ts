import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';

export const calendarFeature = {
  routes: { ViewCalendar: salesPage(24517, () => import('./CalendarPage')) },
  operations: {},
} satisfies SalesFeature;
