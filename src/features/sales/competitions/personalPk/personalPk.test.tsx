import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('a salesperson sees how long his battles run, and how those of the month ended', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  open('ViewPersonalPk');
  await expect.element(phone.getByText(/^1天5小时\d+分\d+秒后结束$/)).toBeVisible();
  await phone.getByText('历史战绩').click();
  const lost = [{ id: 21, rule_name: '七日GMV之争', result: 2 }];
  gateway.next({ path: 'getUserClosePkList', answer: { ret: 1, data: lost }, times: 2 });
  await phone.getByRole('tab', { name: /^负\d场$/ }).click();
  const now = new Date();
  const month = `${now.getFullYear()}-${now.getMonth() + 1}`;
  await vi.waitFor(() =>
    expect(sent('getUserClosePkList')).toMatchObject([
      { month, status: 0 },
      { month, status: 2 },
    ]),
  );
  expect(sent('getUserClosePkAmount')).toMatchObject([{ month }]);
  await phone.getByText('七日GMV之争').last().click();
  await expect.element(phone.getByText('已结束')).toBeVisible();
  expect(sent('getClosePkById')).toHaveLength(1);
});
