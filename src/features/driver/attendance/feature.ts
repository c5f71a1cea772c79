import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V2_API } = apiConstant;

const operations = {
  queryDailyAttendance: { path: `${V2_API}/attendanceService/attendanceService/queryDailyAttendance` },
  attendanceQueryDailyDetail: { path: `${V2_API}/attendanceService/attendanceService/queryDailyDetail` },
  attendanceGetLeaveFormData: { path: `${V2_API}/attendanceService/attendanceService/getLeaveFormData` },
  attendanceApplyList: { path: `${V2_API}/attendanceService/attendanceService/applyList` },
  attendanceCancelApply: { path: `${V2_API}/attendanceService/attendanceService/cancelApply` },
  attendanceAskForLeave: { path: `${V2_API}/attendanceService/attendanceService/askForLeave` },
};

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

export const attendanceFeature: DriverFeature = {
  routes: AttendanceRoute,
  stores: attendanceStores,
  actions: attendanceActions,
  operations,
};
