import { expect, test } from 'vitest';
import { caseCard } from './caseCard';

const labels = (row: Parameters<typeof caseCard>[0]) => caseCard(row).list?.map(({ left }) => left);

test('a bonus of nothing is told, a claim of nothing is not', () => {
  const time = '申请时间：';
  const bonus = '激励金额：';
  expect(labels({ businessType: '5', encourageFeeAmount: 0, reimbursementAmount: 0 })).toEqual([time, bonus]);
  expect(labels({ businessType: 6, encourageFeeAmount: '0', reimbursementAmount: '0' })).toEqual([
    time,
    '报销金额：',
    bonus,
  ]);
  for (const encourageFeeAmount of [undefined, '', -1, '暂无'])
    expect(labels({ businessType: 5, encourageFeeAmount })).toEqual([time]);
  expect(labels({ businessType: 11, compensateAmount: 5 })).toEqual([time]);
});

test('only a replenishment is paid for, and only long reasons are cut', () => {
  const actions = (businessType: number) =>
    caseCard({ businessType, crmStatus: '2' }).footData?.map(({ actionType }) => actionType);
  expect([actions(5), actions(6)]).toEqual([[], ['collection']]);
  expect(caseCard({ reason: '坏'.repeat(18) }).reason).toHaveLength(18);
  expect(caseCard({ reason: '坏'.repeat(19) }).reason).toBe(`${'坏'.repeat(18)}...`);
});
