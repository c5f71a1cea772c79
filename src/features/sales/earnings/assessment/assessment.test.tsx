import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';
import { targetCards } from './cards';

test('a salesperson sees his last assessment until the new one is here', async () => {
  const { phone, gateway, open } = await salesPhone();
  gateway.next({
    path: 'getDeduction',
    answer: {
      ret: 1,
      data: {
        is_protect: '1',
        deduction_money: '60.00',
        base_visit: {
          valid_visit: { target_value: 8, real_value: 6 },
          value_visit: { target_value: 3, real_value: 7, week_list: [{ desc: '周一', real_value: 3 }] },
        },
      },
    },
  });
  open('ViewMyExamine');
  await expect.element(phone.getByText('新人保护')).toBeVisible();
  await expect.element(phone.getByText('6/8')).toBeVisible();
  await phone.getByRole('tab', { name: '价值拜访' }).click();
  await expect.element(phone.getByText('7/3')).toBeVisible();
  await expect.element(phone.getByText('周一')).toBeVisible();
  await pressBack();

  gateway.next({ path: 'getDeduction', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  open('ViewMyExamine');
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('6/8')).toBeVisible();
  await pressBack();

  gateway.next({ path: 'getDeduction', answer: { ret: 1, data: { deduction_money: '90.00' } } });
  open('ViewMyExamine');
  await expect.element(phone.getByText('90.00')).toBeVisible();
  await expect.element(phone.getByText('6/8')).not.toBeInTheDocument();
});

test('only the targets that apply have a card, and each leads to its page', () => {
  const pages = targetCards({ driver_visit: {}, acc_cover: { acc_type: '2' } });
  expect(pages).toMatchObject([
    { title: '拜访天数', page: 'ViewDriverVisitDetail', params: { action: 'visit.days' } },
    { title: '基础拜访', page: 'ViewDriverVisitDetail' },
    { title: '陪访覆盖', page: 'ViewManageWardenDetail', params: { action: 'acc_cover.salemanager' } },
  ]);
  expect(pages[1]).not.toHaveProperty('params');
});
