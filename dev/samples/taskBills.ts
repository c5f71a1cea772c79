import dayjs from 'dayjs';
import { daysAgo, pastMoment } from './dates';
import { companyIdOf, merchants } from './merchants';
import { places } from './places';

export interface TaskBill {
  taskbillNo: string;
  name: string;
  /** When the driver should leave, as YYYY-MM-DD HH:mm. */
  leavesAt: string;
  /** In the order in which he comes to them. */
  merchants: ReturnType<typeof merchantOf>[];
  /** Boxes on the truck. */
  boxes: number;
}

const rounds = [
  { round: '通州早配', time: '05:00', boxes: 31 },
  { round: '朝阳一线', time: '07:00', boxes: 46 },
  { round: '海淀二线', time: '11:00', boxes: 38 },
  { round: '丰台三线', time: '14:30', boxes: 25 },
];

const [HERE] = places;
/** How far north and east a round's merchants are: near enough for the map to begin with all of them. */
const distances = [
  [0, 0],
  [0.0007, 0.0005],
  [-0.0006, 0.0006],
];

const merchantOf = (merchant: (typeof merchants)[number], place: number) => ({
  ...merchant,
  latitude: HERE.latitude + distances[place][0],
  longitude: HERE.longitude + distances[place][1],
  /** What he pays on delivery. */
  cash: 35 * (companyIdOf(merchant.name) % 100) + 186.5,
});

/** The days on which the driver was ill. */
export const sickDays = [daysAgo(6), daysAgo(5)];

/** He has Sundays off. Today there is something to do, whatever day it is. */
const wasAway = (day: string) => day < daysAgo(0) && (dayjs(day).day() === 0 || sickDays.includes(day));

/** The task bills of one day. */
export function taskBillsOf(date: string): TaskBill[] {
  const day = dayjs(date);
  if (wasAway(day.format('YYYY-MM-DD'))) return [];
  return rounds.map(({ round, time, boxes }, index) => {
    const served = merchants.filter(merchant => merchant.round === round).map(merchantOf);
    return {
      taskbillNo: `PS${day.format('YYYYMMDD')}${index + 1}`,
      name: `${day.format('M月D日')} ${round}`,
      // Whoever opens the app should already have left for the second one.
      leavesAt: index < 2 && day.isBefore(dayjs()) ? pastMoment(day, time) : day.format(`YYYY-MM-DD ${time}`),
      merchants: served,
      boxes,
    };
  });
}

export const taskBillOf = (taskbillNo: unknown) =>
  taskBillsOf(String(taskbillNo).slice(2, 10)).find(bill => bill.taskbillNo === taskbillNo);

/**
 * Whether a step of a task bill, or an additional task, is done. A run keeps those that the driver does as
 * `step:taskbillNo`. Earlier days are over, and so is today's first round, but for its cash.
 */
export const isDone = (doneTasks: Set<string>, step: string, taskbillNo: string) =>
  doneTasks.has(`${step}:${taskbillNo}`) ||
  taskbillNo.slice(2, 10) < daysAgo(0, 'YYYYMMDD') ||
  (taskbillNo === `PS${daysAgo(0, 'YYYYMMDD')}1` && step !== 'payCash');

/** Those who have their goods, and paid for them. */
export const deliveredOf = (doneTasks: Set<string>, { taskbillNo, merchants }: TaskBill) =>
  merchants.filter(({ name }) => isDone(doneTasks, name, taskbillNo));

/** What a task bill waits for: each merchant is a step of his own, called by his name. */
export const nextStepOf = (doneTasks: Set<string>, { taskbillNo, merchants }: TaskBill) =>
  ['signIn', 'checkGoods', 'startDeliver', ...merchants.map(({ name }) => name), 'payCash'].find(
    step => !isDone(doneTasks, step, taskbillNo),
  );

/** The round that the driver is on, or goes on next: he has one truck. */
export const currentTaskBill = (doneTasks: Set<string>) =>
  taskBillsOf(daysAgo(0)).find(bill => deliveredOf(doneTasks, bill).length < bill.merchants.length);
