import { isEmpty } from '#/platform/functions';
import type { ExchangeCase } from './records';

interface Progress {
  title?: string;
  /** What that means. */
  note?: string;
}

/** A task that nobody is to carry out yet. */
export const NOBODYS = 0;
const GIVEN = 3;
const TAKEN = 10;
const DELIVERED = 5;

const finished: Progress = { title: '已完成', note: '配送完成' };

/** How far an exchange or a replenishment has come by its own record. `word` is "换" or "补". */
export function progressOf({ return: record, replenish_info: task }: ExchangeCase, word: string): Progress {
  const told = { title: record?.status_text, note: record?.status_msg };
  if (isEmpty(task)) return told;
  const toCarryOut = `${word}货任务已分配角色，请完成补货`;
  const arrived = `${word}货商品已配送完成`;
  const steps: Record<number, Progress | undefined> = {
    [NOBODYS]: { title: '待分配', note: `${word}货任务等待分配补货人，请稍后` },
    [GIVEN]: { title: '分配完成', note: toCarryOut },
    [TAKEN]: { title: '接单完成', note: toCarryOut },
  };
  const payments: Record<number, Progress | undefined> = {
    2: { title: '待结算' },
    5: finished,
    6: { title: '待退款', note: `${arrived}，差额退款中` },
    7: Number(task.receipt_flag) === 1 ? { title: '待收款', note: `${arrived}，等待收款` } : finished,
    8: finished,
  };
  const status = Number(task.status);
  return (status === DELIVERED ? payments[Number(task.pay_status)] : steps[status]) ?? told;
}
