import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';

test('a district manager narrows the figures of a day down, and those of a week', async () => {
  const { phone, gateway, open, sent } = await salesPhone({ person: salespeople[2] });
  const names = ['叶菜类', '根茎类', '米面粮油', '肉禽蛋', '调味品', '冷冻水产'];
  const rankings = ['下单额', '品类'].map(title => ({
    template: 'CardGroup',
    title,
    data: [
      {
        template: 'CategoryTopAmount',
        data: title === '品类' ? names.map(class1_name => ({ class1_name })) : [],
      },
    ],
  }));
  gateway.next({ path: 'Dashboard/detail', answer: { ret: 1, data: { card_list: rankings } } });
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
  await phone.getByText('肉禽蛋').last().click();
  await phone.getByText('确定').click();
  await expect
    .poll(() => sent('detail').at(-1))
    .toMatchObject({ date_start: '20261210', class1: [3], comp_type: [] });

  await phone.getByText('2026年12月10日').click();
  await page.getByText('周', { exact: true }).click();
  await page.getByText('确定').last().click();
  await expect.poll(() => sent('detail').at(-1)).toMatchObject({ date_type: 'week', class1: [3] });
});
