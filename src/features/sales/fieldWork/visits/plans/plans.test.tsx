import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';

test('a merchant that is added to the plan of tomorrow on the map stands in the list', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  open('ViewTodayVisit');
  await phone.getByText('明日计划').click();
  gateway.next({ path: 'addVisitPlan', delay: 300 });
  await phone.getByText('公海', { exact: true }).click();
  await vi.waitFor(() => expect(sent('getVisitPlanMap').at(-1)).toMatchObject({ show_public: 1 }));
  await phone.getByLabelText('老张烧烤店').click({ force: true });
  await phone.getByText('加入计划').click();
  await phone.getByText('加入计划').click();
  await phone.getByText('计划列表').click();
  await expect.element(phone.getByText('老张烧烤店')).toBeVisible();
  expect(sent('addVisitPlan')).toEqual([expect.objectContaining({ company_id: 800165 })]);

  // The phone's back key, too, brings back today's map, which knows of the change.
  await pressBack();
  await expect.element(phone.getByText(/^私海商户/)).toBeVisible();
  await pressBack();
  await expect.element(phone.getByText('当前商户 1 家')).toBeVisible();
  await expect.element(phone.getByLabelText('回到我的位置')).toBeVisible();
});

test('on the map merchants are added to the plan one right after the other', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewTomorrowVisit');
  for (const name of ['蜀香园快餐厅', '四季春烧烤店']) {
    await phone.getByLabelText(name).click({ force: true });
    await expect.element(phone.getByText(name)).toBeVisible();
    await phone.getByText('加入计划').click();
  }
  await vi.waitFor(() => expect(sent('addVisitPlan')).toHaveLength(2));
});
