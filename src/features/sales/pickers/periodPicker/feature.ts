import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';

export const calendarFeature = {
  routes: { ViewCalendar: lazyPage(() => import('./CalendarPage')) },
  operations: {},
} satisfies SalesFeature;
