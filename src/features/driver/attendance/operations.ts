import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const operations = {
  queryDailyAttendance: operation(`${V2_API}/attendanceService/attendanceService/queryDailyAttendance`),
  attendanceQueryDailyDetail: operation(`${V2_API}/attendanceService/attendanceService/queryDailyDetail`),
  attendanceGetLeaveFormData: operation(`${V2_API}/attendanceService/attendanceService/getLeaveFormData`),
  attendanceApplyList: operation(`${V2_API}/attendanceService/attendanceService/applyList`),
  attendanceCancelApply: operation(`${V2_API}/attendanceService/attendanceService/cancelApply`),
  attendanceAskForLeave: operation(`${V2_API}/attendanceService/attendanceService/askForLeave`),
};
