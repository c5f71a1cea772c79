import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { DayRecord, LeaveForm, LeaveRecord, RecordRow } from './records';

const service = `${apiConstant.V2_API}/attendanceService/attendanceService`;

export const operations = {
  queryDailyAttendance: operation<{ dailyList?: (DayRecord & { dateString: string })[] }>(
    `${service}/queryDailyAttendance`,
  ),
  attendanceQueryDailyDetail: operation<{ datas?: RecordRow[] }>(`${service}/queryDailyDetail`),
  attendanceGetLeaveFormData: operation<LeaveForm>(`${service}/getLeaveFormData`),
  attendanceApplyList: operation<{ leaveList?: LeaveRecord[] }>(`${service}/applyList`),
  attendanceCancelApply: operation<void>(`${service}/cancelApply`, { once: true }),
  attendanceAskForLeave: operation<void>(`${service}/askForLeave`, { once: true }),
};
