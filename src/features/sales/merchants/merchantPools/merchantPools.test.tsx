import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { router } from '#/platform/router';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { pressBack } from '#dev/testing';

const [, manager] = salespeople;

test('merchants that a manager has ticked leave the list once a salesperson gets them', async () => {
  const { phone, gateway, sent, open } = await salesPhone({ person: manager });
  open('ViewAssignCompanyList');
  const ticks = phone.getByRole('checkbox');
  await expect.element(ticks.first()).toBeVisible();
  const names = [0, 1].map(index => ticks.nth(index).element().getAttribute('aria-label') ?? '');
  await ticks.nth(0).click();
  await ticks.nth(1).click();

  const assign = async () => {
    await phone.getByText('确定分配').click();
    await phone.getByText('赵敏').click();
    await phone.getByText('确定分配').last().click();
    await expect.element(phone.getByText(/^确定要分配/)).not.toBeInTheDocument();
  };
  gateway.next({ path: 'assignCompany', answer: { ret: 0, error: { code: 7, msg: '超出私海上限' } } });
  await assign();
  await phone.getByText('确定', { exact: true }).click();
  // After a refusal both are still ticked.
  await assign();
  await expect.element(phone.getByText('分配成功')).toBeVisible();
  await expect.element(phone.getByRole('checkbox', { name: names[0] })).not.toBeInTheDocument();
  await expect.element(phone.getByRole('checkbox', { name: names[1] })).not.toBeInTheDocument();
  expect(sent('assignCompany').at(-1)?.company_ids).toHaveLength(2);
  await expect.element(phone.getByRole('button', { name: '确定分配' })).toBeDisabled();
});

test('merchants whose assignment went through without an answer are not assigned again with the next ones', async () => {
  const { phone, gateway, open } = await salesPhone({ person: manager });
  open('ViewAssignCompanyList');
  const tick = phone.getByRole('checkbox').first();
  await tick.click();
  const name = tick.element().getAttribute('aria-label') ?? '';
  gateway.next({ path: 'assignCompany', lost: true });
  await phone.getByText('确定分配').click();
  await phone.getByText('赵敏').click();
  await phone.getByText('确定分配').last().click();
  await phone.getByText('确定', { exact: true }).click();
  await expect.element(phone.getByRole('checkbox', { name })).not.toBeInTheDocument();
  await expect.element(phone.getByRole('button', { name: '确定分配' })).toBeDisabled();
  // The next ones aren't held up by them.
  await tick.click();
  await phone.getByText('确定分配').click();
  await phone.getByText('赵敏').click();
  await phone.getByText('确定分配').last().click();
  await expect.element(phone.getByText('分配成功')).toBeVisible();
});

test('in a city that looks after needs, all needs of the ticked merchants are handed over', async () => {
  const { phone, sent, open } = await salesPhone({ person: manager });
  open('ViewAssignCompanyList', { isNeed: true });
  await phone.getByRole('checkbox').first().click();
  await phone.getByText('确定分配').click();
  // The sum of his orders leads to his compass, other figures nowhere.
  await phone.getByText('订单总额').first().click();
  await vi.waitFor(() => expect(router.entries.at(-1)?.params).toMatchObject({ page: 'ViewCompass' }));
  await pressBack();
  await phone.getByText('赵敏').click();
  await phone.getByText('确定分配').last().click();
  await vi.waitFor(() =>
    expect(sent('batchAssignNeed')[0]).toMatchObject({
      company_need_info: [{ need_ids: [1, 2, 3, 4, 5, 6, 7] }],
      position_id: 7101,
    }),
  );
  expect(sent('getCompanyListNew')[0]).toMatchObject({ comp_type: 5, tpl_type: 'L' });
  await expect.element(phone.getByText('分配销售')).toBeVisible();
});

test('the history of a day goes back to the start of the last month, for one kind of merchants', async () => {
  const { phone, sent, open } = await salesPhone();
  const vipMenuList = JSON.stringify([
    { value: 0, title: '全部' },
    { value: 3, title: '核心' },
  ]);
  open('StoreHistory', { dateType: 4, dataType: 1, poolType: '0', vipMenuList });
  const first = dayjs().subtract(1, 'month').startOf('month');
  await expect.element(phone.getByText(/^门店数\d/)).toBeVisible();
  const day = first.format('YYYYMMDD');
  expect(sent('getStoreHistory')[0]).toMatchObject({
    start_date: day,
    end_date: day,
    data_type: 1,
    limit: 20,
  });

  await phone.getByText('全部').click();
  await phone.getByText('核心').click();
  await vi.waitFor(() => expect(sent('getStoreHistory').at(-1)).toMatchObject({ pool_type: 3 }));
});
