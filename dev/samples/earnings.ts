import dayjs, { type Dayjs } from 'dayjs';
import { daysAgo, pastMoment } from './dates';
import { merchants } from './merchants';
import { deliveredOf, sickDays, taskBillsOf } from './taskBills';

/** A driver's security, until he leaves. */
export const DEPOSIT = 2000;

/** What a driver gets for each merchant, and what his work besides brings in: one job in so many days of work. */
export const FREIGHT = 22.5;
const services = [
  { name: '取件返仓', price: 20, every: 1 },
  { name: '商户转介绍', price: 100, every: 8 },
  { name: '临时支援', price: 100, every: 12 },
];

const sumOf = (records: { amount: number }[]) => records.reduce((sum, { amount }) => sum + amount, 0);

/** As a driver reads it. */
export const yuan = (amount: number) =>
  amount.toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 });

/** The days from one to another that have come, the latest first. */
function daysBetween(from: Dayjs, to: Dayjs) {
  const last = (to.isAfter(dayjs()) ? dayjs() : to).startOf('day');
  const length = Math.max(0, last.diff(from.startOf('day'), 'day') + 1);
  return Array.from({ length }, (_, days) => last.subtract(days, 'day').format('YYYY-MM-DD'));
}

const isWorkDay = (day: string) => taskBillsOf(day).length > 0;
export const workDays = (from: Dayjs, to: Dayjs) => daysBetween(from, to).filter(isWorkDay);

export interface Reward {
  title: string;
  amount: number;
  /** As YYYY-MM-DD. */
  day: string;
  /** Who was content. */
  merchant?: string;
}

/** On every fifth day a merchant praises the driver, and each month without an absence is rewarded on the next one's first. */
function rewardsOn(day: string): Reward[] {
  const date = dayjs(day);
  const month = date.subtract(1, 'month');
  const isFull = date.date() === 1 && !sickDays.some(sickDay => month.isSame(sickDay, 'month'));
  const merchant = merchants[(date.date() + date.month()) % merchants.length].name;
  return [
    ...(isFull ? [{ title: `${month.month() + 1}月满勤奖`, amount: 200, day }] : []),
    ...(date.date() % 5 === 0 && isWorkDay(day) ? [{ title: '好评奖', amount: 20, day, merchant }] : []),
  ];
}

const offences = [
  { title: '配送迟到', reason: '比约定时间晚到42分钟，商户已投诉', amount: 30, workDaysAgo: 0 },
  { title: '未按规定拍照', reason: '送达后没有上传签收照片', amount: 10, workDaysAgo: 0, isAccepted: true },
  { title: '货品破损', reason: '两箱鸡蛋送达时已破损', amount: 25, workDaysAgo: 1 },
  { title: '客户投诉服务态度', reason: '商户反映卸货时态度不好', amount: 50, workDaysAgo: 5 },
  { title: '少送货品', reason: '少送一箱冷冻鸡翅中', amount: 20, workDaysAgo: 9 },
  { title: '配送迟到', reason: '比约定时间晚到18分钟', amount: 30, workDaysAgo: 34 },
];

/** Each happened on the first round of its day. The latest first. */
export const penalties = (() => {
  const days = workDays(dayjs().subtract(2, 'month'), dayjs());
  return offences.map(({ workDaysAgo, isAccepted = false, ...offence }, place) => {
    const day = days[workDaysAgo];
    const [{ taskbillNo, merchants }] = taskBillsOf(day);
    return {
      ...offence,
      appealNumber: `SS${1001 + place}`,
      day,
      taskbillNo,
      merchant: merchants[place % merchants.length].name,
      judgedAt: pastMoment(dayjs(day), '09:30'),
      /** When the driver accepted it. */
      acceptedAt: isAccepted ? pastMoment(dayjs(day), '10:05') : undefined,
    };
  });
})();

/**
 * What the driver has earned from one day to another, and what it comes from: all that the app says of his money adds this
 * up. Only merchants who have their goods count.
 */
export function earningsOf(doneTasks: Set<string>, from: Dayjs, to: Dayjs = from) {
  const days = daysBetween(from, to);
  const deliveries = days
    .flatMap(day => taskBillsOf(day).toReversed())
    .map(bill => ({ ...bill, served: deliveredOf(doneTasks, bill) }))
    .filter(({ served }) => served.length > 0)
    .map(bill => ({ ...bill, amount: FREIGHT * bill.served.length }));
  const pastWorkDays = days.filter(day => day < daysAgo(0) && isWorkDay(day));
  const jobs = services
    .map(({ every, ...service }) => ({
      ...service,
      count: pastWorkDays.filter(day => dayjs(day).date() % every === 0).length,
    }))
    .filter(({ count }) => count > 0)
    .map(job => ({ ...job, amount: job.count * job.price }));
  const found = {
    deliveries,
    services: jobs,
    rewards: days.flatMap(rewardsOn),
    penalties: penalties.filter(({ day }) => days.includes(day)),
  };
  const sums = {
    deliveries: sumOf(found.deliveries),
    services: sumOf(found.services),
    rewards: sumOf(found.rewards),
    penalties: sumOf(found.penalties),
  };
  return { ...found, sums, total: sums.deliveries + sums.services + sums.rewards - sums.penalties };
}
