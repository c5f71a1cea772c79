import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const AttendanceRoute = {
  TestCalendarPage: lazyPage(() => import('./TestCalendarPage')),
  AttendanceCalendarPage: lazyPage(() => import('./AttendanceCalendarPage')),
  AttendanceAskLeavePage: lazyPage(() => import('./AttendanceAskLeavePage')),
  AttendanceLeaveRecordPage: lazyPage(() => import('./AttendanceLeaveRecordPage')),
};

export const attendanceStores = { attendanceStore: {} };

export const attendanceActions = {
  attendanceAction: callsOf(operations),
};

export type AttendanceActions = typeof attendanceActions;

export const attendanceFeature = {
  routes: AttendanceRoute,
  stores: attendanceStores,
  actions: attendanceActions,
  operations,
} satisfies DriverFeature;
