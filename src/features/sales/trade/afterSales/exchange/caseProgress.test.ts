/*
 * Checks progressOf for exchanges: texts count as numbers, pay_status matters only at status 5,
 * and a missing task or unmatched state falls back to the record's own words.
 */
import { expect, test } from 'vitest';
import { progressOf } from './caseProgress';

const told = { status_text: '审核中', status_msg: '请耐心等待' };

test.each([
  [undefined, '审核中', '请耐心等待'],
  [{ status: '0' }, '待分配', '换货任务等待分配补货人，请稍后'],
  [{ status: 5, pay_status: 7, receipt_flag: 1 }, '待收款', '换货商品已配送完成，等待收款'],
  [{ status: 5, pay_status: '7', receipt_flag: 0 }, '已完成', '配送完成'],
  [{ status: 5, pay_status: 1 }, '审核中', '请耐心等待'],
  [{ status: 2 }, '审核中', '请耐心等待'],
])('an exchange with the task %o is "%s"', (replenish_info, title, note) => {
  expect(progressOf({ return: told, replenish_info }, '换')).toEqual({ title, note });
});
