/*
 * Registers the calendar page under its route, loaded through a dynamic import.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';

export const periodPickerFeature = {
  routes: { ViewCalendar: salesRoute(24517, () => import('./CalendarPage')) },
  operations: {},
} satisfies SalesFeature;
