import dayjs, { type Dayjs } from 'dayjs';
import { merchants } from './merchants';
import { drivers, type SampleDriver } from './people';
import { currentTaskBill, deliveredOf, isDone, nextStepOf, taskBillsOf } from './taskBills';

export const stations = [
  { stationRegionId: 301, stationRegionName: '朝阳望京站' },
  { stationRegionId: 302, stationRegionName: '海淀中关村站' },
];

/** The choice of a station, as the filter bar draws it. */
export const stationFilter = {
  station: {
    label: '站点',
    type: 'base_filter' as const,
    data: [
      {
        key: 'stationRegionId',
        label: '站点',
        menu: stations.map(({ stationRegionId, stationRegionName }) => ({
          key: stationRegionId,
          label: stationRegionName,
        })),
      },
    ],
  },
};

export const batches = [
  { batchId: 1, batchName: '早配' },
  { batchId: 2, batchName: '午配' },
];

/** All of a team; sample drivers among them, since each sees himself in it. */
export const teammates = [
  '张建军',
  '李秀英',
  '王志强',
  '赵海涛',
  '刘洋',
  '陈小龙',
  '欧阳振华',
  '孙丽',
  '周大勇',
  '吴敏',
  '王建国',
].map((driverName, index) => ({
  driverName,
  phone: drivers.find(({ userName }) => userName === driverName)?.phone ?? `139000300${index + 10}`,
  station: stations[index % stations.length],
}));

/** What a task bill waits for. */
export const states = { done: 0, sign: 1, check: 2, delivery: 3, cash: 4, pickUp: 5 };
const stateBefore: Record<string, number> = {
  signIn: states.sign,
  checkGoods: states.check,
  payCash: states.cash,
  '': states.done,
};

export interface TeamTaskbill {
  taskbillNo: string;
  driverName: string;
  phone: string;
  station: (typeof stations)[number];
  batch: (typeof batches)[number];
  state: number;
  /** How late the driver is for what the task bill waits for. */
  lateMinutes: number;
  merchants: { name: string; address: string; isDone: boolean }[];
}

/** The rounds of the driver who looks are those that he sees himself, and as far as he has come. */
function ownTaskbills(doneTasks: Set<string>, driver: SampleDriver, day: Dayjs): TeamTaskbill[] {
  const member = teammates.find(({ driverName }) => driverName === driver.userName) ?? teammates[0];
  const current = currentTaskBill(doneTasks);
  return taskBillsOf(day.format('YYYY-MM-DD')).map(bill => {
    const { taskbillNo, leavesAt, merchants } = bill;
    const step = nextStepOf(doneTasks, bill) ?? '';
    const delivered = deliveredOf(doneTasks, bill);
    const waits = taskbillNo === current?.taskbillNo && !isDone(doneTasks, 'startDeliver', taskbillNo);
    return {
      ...member,
      taskbillNo,
      batch: batches[leavesAt.slice(11) < '10:00' ? 0 : 1],
      state: stateBefore[step] ?? states.delivery,
      lateMinutes: waits ? Math.max(0, dayjs().diff(leavesAt, 'minute')) : 0,
      merchants: merchants.map(merchant => ({ ...merchant, isDone: delivered.includes(merchant) })),
    };
  });
}

/** The task bills of all drivers of a team, on the day that holds the instant (in unix seconds). */
export function teamTaskbills(time: number, doneTasks = new Set<string>(), driver = drivers[0]) {
  const day = dayjs.unix(time).startOf('day');
  const fromToday = day.diff(dayjs().startOf('day'), 'day');
  const others = teammates.map((member, index): TeamTaskbill => {
    const today = [3, 2, 3, 5, 1, 4, 3, 0, 2, 3, 4][index];
    const state = fromToday < 0 ? states.done : fromToday > 0 ? states.sign : today;
    const visits = merchants.filter((_, place) => (place + index) % 3 === 0);
    const reached = { [states.sign]: 0, [states.check]: 0, [states.delivery]: 2 }[state] ?? visits.length;
    return {
      ...member,
      taskbillNo: `PS${day.format('YYYYMMDD')}${index + 11}`,
      batch: batches[index % 3 ? 0 : 1],
      state,
      lateMinutes: fromToday === 0 && index % 4 === 2 ? 10 + 5 * index : 0,
      merchants: visits.map(({ name, address }, place) => ({ name, address, isDone: place < reached })),
    };
  });
  return [
    ...ownTaskbills(doneTasks, driver, day),
    ...others.filter(({ driverName }) => driverName !== driver.userName),
  ];
}
