/*
 * Answers the driver's attendance requests from sample data. Leaves live in a list that applying
 * and cancelling change, while sign-ins are derived from the run's finished tasks. The calendar,
 * the day's detail and the list of applications all read these same sources, so a change shows up
 * in each of them at the next request.
 */
import dayjs from 'dayjs';
import { operations } from '#/features/driver/attendance/operations';
import { daysAgo, pastMoment } from '#dev/samples/dates';
import { penalties } from '#dev/samples/earnings';
import { isDone, sickDays, taskBillsOf } from '#dev/samples/taskBills';
import { answersTo, Refusal, type SampleRun } from '../sample';

const leaveType = [
  { label: '事假', value: 1 },
  { label: '病假', value: 2 },
  { label: '调休', value: 3 },
];

/**
 * The keys are the states a Leave can have, and recordOf sends the matching entry along as the
 * status.
 */
const states = {
  waiting: { label: '待审批', labelColor: '#FF9500' },
  approved: { label: '已通过', labelColor: '#0DAF52' },
  cancelled: { label: '已取消', labelColor: '#999999' },
};

interface Leave {
  leaveId: number;
  type: string;
  startTime: string;
  endTime: string;
  reason: string;
  state: keyof typeof states;
}

/**
 * Each call makes its own list of leaves, so one run does not see another's applications.
 */
export default ({ doneTasks }: SampleRun) => {
  const leaves: Leave[] = [
    {
      leaveId: 1,
      type: '病假',
      startTime: sickDays[0],
      endTime: sickDays[1],
      reason: '感冒发烧，去医院输液',
      state: 'approved',
    },
  ];

  // Dates are compared as text, which works because YYYY-MM-DD sorts by time. Both ends count, and
  // a waiting leave counts as much as an approved one.
  const leaveOn = (date: string) =>
    leaves.find(
      ({ startTime, endTime, state }) => state !== 'cancelled' && startTime <= date && date <= endTime,
    );
  /** He has signed in for one of the day's rounds. */
  const attended = (date: string) =>
    taskBillsOf(date).some(({ taskbillNo }) => isDone(doneTasks, 'signIn', taskbillNo));

  // Only a waiting leave gets the cancel button. Its leaveId travels in the button's content and
  // is what attendanceCancelApply looks for.
  const recordOf = ({ leaveId, type, startTime, endTime, reason, state }: Leave) => ({
    datas: [
      { title: '请假类型', value: type, valueLabels: [{ name: '扣全勤', colorType: 2 }] },
      { title: '请假时间', value: `${startTime} 到 ${endTime}` },
      { title: '备注', value: reason || '无', valueColor: '#999999' },
    ],
    status: states[state],
    buttons:
      state === 'waiting'
        ? [
            {
              name: '取消请假',
              buttonType: 'ghost-primary',
              actionType: 'customAlert',
              actionContent: {
                message: '确定取消这次请假吗？',
                submitTitle: '取消请假',
                submitActionType: 'cancel',
                submitActionContent: { leaveId },
                cancelTitle: '再想想',
              },
            },
          ]
        : [],
  });

  return answersTo(operations, {
    queryDailyAttendance: ({ month }) => {
      // The month arrives as YYYY-MM. For '2024-02' the list has 29 entries, from place 0 for the
      // 1st to place 28 for the 29th.
      const first = dayjs(`${month}-01`);
      return {
        dailyList: Array.from({ length: first.daysInMonth() }, (_, place) => {
          const dateString = first.add(place, 'day').format('YYYY-MM-DD');
          return {
            dateString,
            isAttendance: attended(dateString) ? 1 : 0,
            iconArray: leaveOn(dateString) ? [{ iconBackgroundColor: '#FF9500', iconText: '假' }] : [],
          };
        }),
      };
    },

    attendanceQueryDailyDetail: ({ date }) => {
      // Leave goes before sign-in: a day with both shows the leave. A day with neither gets an
      // empty answer.
      const leave = leaveOn(date);
      if (leave) return { datas: recordOf(leave).datas };
      if (!attended(date)) return {};
      const bills = taskBillsOf(date);
      const isLate = penalties.some(({ title, day }) => title === '配送迟到' && day === date);
      // Counts stops, not distinct merchants: one that appears in two bills counts twice.
      const visits = bills.flatMap(({ merchants }) => merchants).length;
      return {
        datas: [
          { title: '上班打卡', value: pastMoment(dayjs(date), '04:52').slice(11) },
          { title: '下班打卡', value: date < daysAgo(0) ? '16:18' : '未打卡' },
          {
            title: '配送任务',
            value: `${bills.length}个任务单，${visits}家商户`,
            valueLabels: [isLate ? { name: '迟到', colorType: 2 } : { name: '准点', colorType: 3 }],
          },
        ],
      };
    },

    attendanceGetLeaveFormData: (_, { userName }) => ({
      leaveType,
      operateUser: userName,
      remarkHint: '请输入请假原因',
      notice: '1. 请至少提前一天申请。\n2. 请假期间不派配送任务，全勤奖按天扣减。',
      submitLeaveButton: {
        name: '提交',
        buttonType: 'primary',
        actionType: 'submitLeave',
        actionContent: { formType: 'leave' },
      },
    }),

    attendanceAskForLeave: ({ startTime, endTime, applyReason = '', leaveType: value }) => {
      // Two ranges overlap when each starts no later than the other ends. With the 3rd to the 5th
      // held, the 5th to the 7th is refused, and the 6th to the 7th passes.
      const overlapping = leaves.some(
        ({ state, ...leave }) =>
          state !== 'cancelled' && leave.startTime <= endTime && startTime <= leave.endTime,
      );
      if (overlapping) throw new Refusal('这几天已申请过请假');
      const type = leaveType.find(type => type.value === value)?.label ?? '';
      // New leaves go to the front, so the list shows the latest first. Entries are not removed,
      // even when cancelled, which keeps length + 1 unique as an id.
      leaves.unshift({
        leaveId: leaves.length + 1,
        type,
        startTime,
        endTime,
        reason: applyReason,
        state: 'waiting',
      });
    },

    attendanceApplyList: () => ({ leaveList: leaves.map(recordOf) }),

    attendanceCancelApply: ({ leaveId }) => {
      const leave = leaves.find(leave => leave.leaveId === leaveId);
      // An unknown id is refused too, as its state is undefined.
      if (leave?.state !== 'waiting') throw new Refusal('该申请已处理，不能取消');
      // Changes the entry in place, which frees its days for a new application.
      leave.state = 'cancelled';
    },
  });
};
