/*
 * Declares the calls of the attendance service, with the types of their answers and requests.
 * Pages get the callable functions through callsOf, by the keys used here, which differ from the
 * last part of the path in several cases.
 */
import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { cardIds } from '#/shell/driver/cardIds';
import { apiConstant } from '#/shell/driver/environment';
import type { DayRecord, LeaveForm, LeaveRecord, LeaveRequest, RecordRow } from './records';

/**
 * Shared by the two queries for days.
 */
const quiet = { loading: false };
const service = `${apiConstant.V2_API}/attendanceService/attendanceService`;

/**
 * The two calls that change something also pass `once`: cardIds for cancelling, startTime for
 * asking.
 */
export const operations = {
  queryDailyAttendance: operation<{ dailyList?: (DayRecord & { dateString: string })[] }, { month: string }>(
    `${service}/queryDailyAttendance`,
    quiet,
  ),
  attendanceQueryDailyDetail: operation<{ datas?: RecordRow[] }, { date: string }>(
    `${service}/queryDailyDetail`,
    quiet,
  ),
  attendanceGetLeaveFormData: operation<LeaveForm, PageParams>(`${service}/getLeaveFormData`),
  attendanceApplyList: operation<{ leaveList?: LeaveRecord[] }, PageParams>(`${service}/applyList`),
  attendanceCancelApply: operation<void, PageParams>(`${service}/cancelApply`, { once: cardIds }),
  attendanceAskForLeave: operation<void, LeaveRequest>(`${service}/askForLeave`, {
    once: ['startTime'],
  }),
};
