import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const AttendanceRoute = {
  TestCalendarPage: UnbuiltPage,
  AttendanceCalendarPage: UnbuiltPage,
  AttendanceAskLeavePage: UnbuiltPage,
  AttendanceLeaveRecordPage: UnbuiltPage,
};

export const attendanceStores = { attendanceStore: {} };

export const attendanceActions = {
  attendanceAction: callsOf(operations),
};

export const attendanceFeature = {
  routes: AttendanceRoute,
  stores: attendanceStores,
  actions: attendanceActions,
  operations,
} satisfies DriverFeature;
