/*
 * Checks that sample figures which are derived in different places agree with the orders behind
 * them, and that cases fit in time between their order and now.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { needsOf } from '#dev/gateway/sales/merchants/merchantDetail/needs';
import { sampleCases } from './cases';
import { sampleCompanies } from './companies';
import { amountOf, ordersOf } from './orders';

const companies = sampleCompanies().filter(({ isClue }) => !isClue);

test('what a merchant has ordered today is the same in all figures, and nothing when his last order is older', () => {
  for (const company of companies) {
    // Relies on the newest order coming first, and on every merchant having one.
    const [last] = ordersOf(company);
    const isToday = dayjs(last.date).isSame(dayjs(), 'day');
    expect(company.todayAmount).toBe(isToday ? amountOf(last.lines) : 0);
    expect(company.idleDays === 0).toBe(isToday);
    // Drops the currency sign; a missing amount becomes NaN and fails the sum.
    const byCategory = needsOf(company).map(need => Number(need.today_order_amount?.slice(1)));
    expect(byCategory.reduce((sum, amount) => sum + amount, 0)).toBe(company.todayAmount);
  }
});

test('a case is filed after its order has come, and before now', () => {
  for (const { company, order_id, appliedAt } of sampleCases(companies)) {
    const order = ordersOf(company).find(({ id }) => id === order_id);
    // `diff` cuts off to whole hours, so 25 is the least that passes.
    expect(dayjs(appliedAt).diff(order?.date, 'hour')).toBeGreaterThan(24);
    expect(dayjs(appliedAt).isBefore(dayjs())).toBe(true);
  }
});
