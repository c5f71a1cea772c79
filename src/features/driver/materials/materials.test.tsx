import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { drag } from '#dev/testing';

test('a driver marks what he returns of one material', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewMaterialManager');
  await phone.getByText('应还明细').first().click();
  await phone.getByText('归还', { exact: true }).click();
  await expect.element(phone.getByText('请先选择物资')).toBeVisible();
  for (const code of ['WZ001-001', 'WZ001-002', 'WZ001-001']) await phone.getByLabelText(code).click();
  await phone.getByText('归还', { exact: true }).click();
  await expect.element(phone.getByText('WZ001-002').nth(1)).toBeVisible();
  await expect.element(phone.getByText('蓝色周转筐').last()).toBeVisible();
  expect(sent('queryUnReturnDetail')).toMatchObject([
    { materialCode: 'WZ001', limitDate: dayjs().format('YYYY-MM-DD') },
  ]);
  const close = phone.getByText('确定');
  await close.click();
  await expect.element(close).not.toBeInTheDocument();
  await drag(phone.getByText('WZ001-003'), { y: 300 }, 'finger');
  await expect.element(phone.getByLabelText('WZ001-002')).not.toBeChecked();
});

test('a search needs a code, and what was chosen before the next one is taken as well', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewMaterialTakeSearch');
  const field = phone.getByPlaceholder('请输入编码查询');
  await field.fill('  ');
  await phone.getByText('搜索').click();
  await expect.element(phone.getByText('请输入编码查询')).toBeVisible();
  expect(sent('getMaterialTake')).toEqual([]);
  await field.fill('WZ00');
  await phone.getByText('搜索').click();
  await expect.element(phone.getByText('WZ002-保温箱')).toBeVisible();
  await phone.getByLabelText('增加').nth(1).click();
  await field.fill('WZ014');
  await phone.getByText('搜索').click();
  await expect.element(phone.getByText('WZ002-保温箱')).not.toBeInTheDocument();
  await phone.getByLabelText('增加').click();
  await phone.getByText('领用', { exact: true }).click();
  await expect.element(phone.getByText('保温箱 × 1')).toBeVisible();
  await expect.element(phone.getByText('冷链温度计 × 1')).toBeVisible();
});

test('the records follow the chosen days, and the bar shows what the answer covers', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewMaterialUseDetail');
  const today = dayjs().startOf('day');
  await phone.getByText(`-${today.format('MM月DD日')}`).click();
  const month = phone.getByTestId(today.format('YYYY-MM'));
  await month.getByText(String(today.date()), { exact: true }).click();
  const [beginTime, endTime] = [1_700_000_000, 1_700_100_000];
  gateway.next({
    path: 'queryBorrowReturnDetail',
    answer: { ret: 1, data: { infoList: [], beginTime, endTime } },
  });
  await phone.getByText('确认', { exact: true }).click();
  await vi.waitFor(() =>
    expect(sent('queryBorrowReturnDetail')[1]).toMatchObject({
      startDate: today.unix(),
      endDate: today.unix(),
    }),
  );
  const covered = [beginTime, endTime].map(time => dayjs.unix(time).format('MM月DD日')).join('-');
  await expect.element(phone.getByText(covered)).toBeVisible();
});
