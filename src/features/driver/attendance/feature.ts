/*
 * Ties the route names of attendance to pages that are imported when first needed, and hands on
 * the operations from which the pages take their calls.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const attendanceFeature = {
  routes: {
    TestCalendarPage: lazyPage(() => import('./TestCalendarPage')),
    AttendanceCalendarPage: lazyPage(() => import('./AttendanceCalendarPage')),
    AttendanceAskLeavePage: lazyPage(() => import('./AttendanceAskLeavePage')),
    AttendanceLeaveRecordPage: lazyPage(() => import('./AttendanceLeaveRecordPage')),
  },
  operations,
} satisfies DriverFeature;
