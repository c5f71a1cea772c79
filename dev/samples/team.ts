import dayjs from 'dayjs';
import { merchants } from './merchants';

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

const names = [
  '张建军',
  '李红梅',
  '王志强',
  '赵海涛',
  '刘洋',
  '陈小龙',
  '欧阳振华',
  '孙丽',
  '周大勇',
  '吴敏',
];

/** What a task bill waits for. */
export const states = { done: 0, sign: 1, check: 2, delivery: 3, cash: 4, pickUp: 5 };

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

/** The task bills of all drivers of a team, on the day that holds the instant (in unix seconds). */
export function teamTaskbills(time: number): TeamTaskbill[] {
  const day = dayjs.unix(time).startOf('day');
  const fromToday = day.diff(dayjs().startOf('day'), 'day');
  return names.map((driverName, index) => {
    const today = [3, 2, 3, 5, 1, 4, 3, 0, 2, 3][index];
    const state = fromToday < 0 ? states.done : fromToday > 0 ? states.sign : today;
    const visits = merchants.filter((_, place) => (place + index) % 3 === 0);
    const reached = { [states.sign]: 0, [states.check]: 0, [states.delivery]: 2 }[state] ?? visits.length;
    return {
      taskbillNo: `PS${day.format('YYYYMMDD')}${index + 11}`,
      driverName,
      phone: `139000300${index + 10}`,
      station: stations[index % stations.length],
      batch: batches[index % 3 ? 0 : 1],
      state,
      lateMinutes: fromToday === 0 && index % 4 === 2 ? 10 + 5 * index : 0,
      merchants: visits.map(({ name, address }, place) => ({ name, address, isDone: place < reached })),
    };
  });
}
