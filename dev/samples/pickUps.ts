import dayjs from 'dayjs';
import { goods } from './goods';
import { merchants } from './merchants';

/** Goods that a merchant returns. */
export interface PickUpLine {
  id: number;
  goods: (typeof goods)[number];
  reason: string;
  planned: number;
  /** How much the driver took, once he has. */
  taken: number;
}

export interface PickUp {
  pickUpNo: string;
  taskbillNo: string;
  merchant: (typeof merchants)[number];
  state: 'waiting' | 'onTruck' | 'handedIn';
  lines: PickUpLine[];
}

const reasons = ['包装破损', '质量问题', '送错商品', '商户拒收'];

function createLine(id: number): PickUpLine {
  const planned = 1 + (id % 4);
  return { id, goods: goods[(id * 3) % goods.length], reason: reasons[id % 3], planned, taken: planned };
}

function createPickUp(date: string, number: number, isToday: boolean): PickUp {
  const firstId = Number(date.slice(2)) * 1000 + number * 11;
  // A few are on the truck before the driver opens the app, so that there is something to hand in.
  const today = number % 5 === 4 ? 'onTruck' : 'waiting';
  return {
    pickUpNo: `QJ${date}${String(number + 1).padStart(2, '0')}`,
    taskbillNo: `RW${date}`,
    merchant: merchants[number % merchants.length],
    state: isToday ? today : 'handedIn',
    lines: Array.from({ length: 1 + (number % 3) }, (_, index) => createLine(firstId + index)),
  };
}

/** The pick-ups of one day's task bill, as they are when the driver starts work. */
export function createPickUps(daysAgo: number) {
  const date = dayjs().subtract(daysAgo, 'day').format('YYYYMMDD');
  const length = daysAgo ? 1 + (Number(date) % 4) : 14;
  return { date, pickUps: Array.from({ length }, (_, number) => createPickUp(date, number, daysAgo === 0)) };
}
