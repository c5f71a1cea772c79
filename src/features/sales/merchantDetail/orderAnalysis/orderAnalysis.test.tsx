/*
 * Drives an `OrderAnalysis` directly against the simulated service, with a page opened beforehand.
 * It chooses two periods in a row, then reads the tabs, the goods and the calendar of the second
 * one.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { OrderAnalysis } from './OrderAnalysis';

test('figures of a period that was left come to nothing, and all goods are loaded', async () => {
  const { phone, gateway, open } = await salesPhone();
  open('ViewNewCategory', { companyId: 800100 });
  await expect.element(phone.getByText('品类新开')).toBeVisible();
  const analysis = new OrderAnalysis(800100);
  // Slows the answer for the first period, so that it arrives after that for the second.
  gateway.next({ path: 'getStoreTrending', delay: 500 });
  analysis.show({ dateKey: '20261222', dateType: 1 }, 1);
  analysis.show({ dateKey: '20261130', dateType: 3 }, 1);
  await vi.waitFor(() => expect(analysis.trending.at(-1)?.date_key).toBe('20261130'));
  // Longer than the delay of 500, so the answer for the left period has come by now.
  await new Promise(resolve => setTimeout(resolve, 600));
  expect(analysis.trending.at(-1)?.date_key).toBe('20261130');
  expect(analysis.tabs.map(({ label }) => label)).toEqual(['购买(25)', '新增(4)', '未购买(12)']);
  await analysis.goods.more();
  await analysis.goods.more();
  await analysis.goods.more();
  // As many rows as the first tab counts, 购买(25).
  expect(analysis.goods.rows).toHaveLength(25);
  expect(analysis.goods.rows[0]).toMatchObject({ title: '新鲜胡萝卜 1号', desc: '购买天数：1' });
  expect(await analysis.calendarOf(1000)).toHaveProperty('current_month.calendar_value');
});
