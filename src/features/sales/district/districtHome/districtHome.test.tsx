import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';
import { hostSimulator } from '#dev/simulator/hostSimulator';

const dayText = (daysAgo: number) => dayjs().subtract(daysAgo, 'day').format('YYYY年MM月DD日');

async function openHome() {
  const run = await salesPhone({ person: salespeople[2] });
  run.open('ViewDistrictHome', {}, 'DISTRICT');
  await expect.element(run.phone.getByText(dayText(0))).toBeVisible();
  return run;
}

test('a district manager looks back at the figures of the last seven days', async () => {
  const { phone, gateway } = await openHome();
  // The word that all is loaded may still cover what the first press says.
  await vi.waitFor(async () => {
    await phone.getByText('后一天').click();
    expect(hostSimulator.state().toast?.msg).toBe('已经是最新一天了');
  });
  for (let day = 1; day < 7; day++) {
    await phone.getByText('前一天').click();
    await expect.element(phone.getByText(dayText(day))).toBeVisible();
  }
  await phone.getByText('前一天').click();
  await expect.element(phone.getByText('只能查询最近7天的数据')).toBeVisible();

  // The figures that can't be had leave those on screen, under their own date.
  gateway.next({ path: 'indexCoreData', answer: { ret: 0, error: { code: 7, msg: '数据还在统计中' } } });
  await phone.getByText('后一天').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText(dayText(6))).toBeVisible();
});

test('the other cards keep their place when the figures of today come late', async () => {
  const { phone, gateway, open, sent } = await salesPhone({ person: salespeople[2] });
  gateway.next({ path: 'indexCoreData', status: 500 });
  open('ViewDistrictHome', {}, 'DISTRICT');
  const other = phone.getByText('赛事活动');
  await expect.element(phone.getByText('加载失败，点击重试')).toBeVisible();
  await expect.element(other).toBeVisible();
  const { top } = other.element().getBoundingClientRect();
  hostSimulator.set('network', 'none');
  await Promise.resolve();
  hostSimulator.set('network', '4g');
  await expect.element(phone.getByText(dayText(0))).toBeVisible();
  expect(other.element().getBoundingClientRect().top).toBe(top);
  expect(sent('indexCoreData').at(-1)).toMatchObject({ date_start: dayjs().format('YYYYMMDD') });
});

test('the tabs tell what waits behind them before they are opened', async () => {
  const { phone, gateway } = await salesPhone({ person: salespeople[2] });
  gateway.next({ path: 'TodoCount', answer: { ret: 1, data: { task: 7 } } });
  const items = [{ category: 1, count: 4 }];
  gateway.next({ path: 'messageGetUnReadCount', answer: { ret: 1, data: { items } } });
  hostSimulator.start('DISTRICT');
  await expect.element(phone.getByRole('tab', { name: /工作台/ })).toHaveTextContent('7');
  await expect.element(phone.getByRole('tab', { name: /消息/ })).toHaveTextContent('4');
});

test('counts that can not be had stay silent', async () => {
  const { phone, gateway } = await salesPhone({ person: salespeople[2] });
  gateway.next({ path: 'TodoCount', answer: { ret: 0, error: { code: 7, msg: '待办统计中' } } });
  gateway.next({ path: 'messageGetUnReadCount', status: 500 });
  hostSimulator.start('DISTRICT');
  await expect.element(phone.getByText(dayText(0))).toBeVisible();
  await vi.waitFor(() => expect(hostSimulator.state().toast?.msg).toBe('刷新成功'));
  expect(hostSimulator.state().dialogs).toEqual([]);
});

test('the drawer tells who the manager is and leads to the former tabs', async () => {
  const { phone } = await openHome();
  await phone.getByLabelText('个人信息').click();
  await expect.element(page.getByText('成长专区')).toBeVisible();
  await page.getByText('切回旧版本').click();
  await expect.element(phone.getByRole('tab', { name: '工具' })).toBeVisible();
});
