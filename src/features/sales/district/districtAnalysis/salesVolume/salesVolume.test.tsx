import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';

test('a district manager narrows the figures of a day down, and those of a week', async () => {
  const { phone, open, sent } = await salesPhone({ person: salespeople[2] });
  open('ViewSalesVolume', { date: '20261210', tabIndex: 1 }, 'DISTRICT');
  await expect.element(phone.getByRole('tab', { name: '品类', selected: true })).toBeVisible();
  expect(sent('detail')[0]).toMatchObject({
    date_start: '20261210',
    date_end: '20261210',
    date_type: 'day',
  });
  await expect.element(phone.getByText('调味品')).toBeVisible();
  await expect.element(phone.getByText('冷冻水产')).not.toBeInTheDocument();
  await phone.getByText('查看更多').click();
  await expect.element(phone.getByText('冷冻水产')).toBeVisible();

  await phone.getByText('筛选').click();
  await phone.getByText('猪肉').last().click();
  await phone.getByText('确定').click();
  await expect
    .poll(() => sent('detail').at(-1))
    .toMatchObject({ date_start: '20261210', class1: [3], comp_type: [] });

  await phone.getByText('2026年12月10日').click();
  await page.getByText('周', { exact: true }).click();
  await page.getByText('确定').last().click();
  await expect.poll(() => sent('detail').at(-1)).toMatchObject({ date_type: 'week', class1: [3] });
});
