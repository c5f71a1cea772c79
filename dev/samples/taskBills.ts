import dayjs from 'dayjs';
import { merchants } from './merchants';

export interface TaskBill {
  taskbillNo: string;
  name: string;
  merchants: typeof merchants;
  /** Boxes on the truck. */
  boxes: number;
  /** What merchants pay in cash. */
  cash: number;
}

const rounds = ['朝阳一线', '海淀二线', '丰台三线', '通州夜配'];

/** The task bills of one day, as YYYY-MM-DD; every day has some. */
export const taskBillsOf = (day: string): TaskBill[] =>
  rounds.map((round, index) => ({
    taskbillNo: `PS${dayjs(day).format('YYYYMMDD')}${index + 1}`,
    name: `${dayjs(day).format('M月D日')} ${round}`,
    merchants: merchants.filter((_, place) => place % rounds.length === index),
    boxes: 18 + 7 * index,
    cash: 1208.5 + 360 * index,
  }));
