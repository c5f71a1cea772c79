import dayjs from 'dayjs';
import { expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';
import { teamTaskbills } from '#dev/samples/team';
import { hostSimulator } from '#dev/simulator/hostSimulator';

const today = dayjs().startOf('day').unix();

test('a leader filters the day and follows a late warning down to the card of the task bill', async () => {
  const { phone, sent, open } = await driverPhone();
  const all = teamTaskbills(today);
  const near = all.filter(({ station }) => station.stationRegionName === '朝阳望京站');
  open('ViewLeaderManager');
  await expect.element(phone.getByText(`${all.length}单`)).toBeVisible();
  expect(sent('getDeliveryQuotaInfo')).toMatchObject([{ deliveryTime: today }]);

  await phone.getByText('站点', { exact: true }).click();
  await phone.getByText('朝阳望京站').click();
  await phone.getByText('确认筛选').click();
  await expect.element(phone.getByText(`${near.length}单`)).toBeVisible();
  // A choice asks for figures alone.
  expect(sent('getPullDownInfo')).toHaveLength(1);

  await phone.getByText('配送晚点').click();
  await expect.element(phone.getByText('王志强')).toBeVisible();
  await expect.element(phone.getByText('20分钟')).toBeVisible();
  expect(hostSimulator.state().containers).toHaveLength(2);
  const asked = { queryTime: String(today), stationRegionId: '301', warnType: '3', queryType: '2' };
  expect(sent('getWarnLateDetail')).toMatchObject([asked]);
});

test('the next morning a leader sees the new day, at the station that he has chosen', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  const daysFrom = (first: number) => {
    const menu = ['昨日', '今日', '明日'].map((label, index) => ({
      key: first + index,
      label,
      isDefault: index === 1,
    }));
    const group = { key: 'deliveryTime', label: '配送日期', menu };
    const station = { key: 'stationRegionId', label: '站点', menu: [{ key: 301, label: '朝阳望京站' }] };
    const data = {
      day: { label: '日期', type: 'base_filter', data: [group] },
      station: { label: '站点', type: 'base_filter', data: [station] },
    };
    return { path: 'getPullDownInfo', answer: { ret: 1, data } };
  };
  gateway.next(daysFrom(11));
  open('ViewLeaderManager');
  await phone.getByText('站点', { exact: true }).click();
  await phone.getByText('朝阳望京站').click();
  await phone.getByText('确认筛选').click();
  await vi.waitFor(() =>
    expect(sent('getDeliveryQuotaInfo')).toMatchObject([{ deliveryTime: 12 }, { stationRegionId: 301 }]),
  );
  gateway.next(daysFrom(12));
  await hostSimulator.background();
  await vi.waitFor(() =>
    expect(sent('getDeliveryQuotaInfo').at(-1)).toMatchObject({ deliveryTime: 13, stationRegionId: 301 }),
  );
  await expect.element(phone.getByText('今日')).toBeVisible();
});

test('a late warning without late drivers praises; a failed load comes back with the tab', async () => {
  const { phone, gateway, open } = await driverPhone();
  const quotas = { type: 'vertical_1', data: [{ name: '签到晚点', current: '0' }] };
  gateway.next({ path: 'getPullDownInfo', status: 502 });
  open('ViewLeaderManager');
  await expect.element(phone.getByText('加载失败，请检查网络后重试')).toBeVisible();
  gateway.next({ path: 'getDeliveryQuotaInfo', answer: { ret: 1, data: { itemList: [{ quotas }] } } });
  hostSimulator.emit('HOME_TAB_EVENT', { name: 'manager' });
  await expect.element(phone.getByText('很棒！当前暂无晚点哦！')).toBeVisible();
  await expect.element(phone.getByText('签到晚点')).not.toBeInTheDocument();
});

test('the monitor counts by merchant or by task bill, and shows the merchants of one', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewMonitor');
  await expect.element(phone.getByText('当日配送')).toBeVisible();
  await phone.getByText('按任务').click();
  await phone.getByText('待核货完成(1)').click();
  await expect.element(phone.getByText('周大勇')).toBeVisible();
  await expect.element(phone.getByText('张建军')).not.toBeInTheDocument();
  // Cards come even when the figures fail.
  gateway.next({ path: 'getTotalDriverDeliveryInfo', status: 502 });
  await phone.getByText('按商户').click();
  await expect.element(phone.getByText('张建军')).toBeVisible();
  const asked = sent('getDriverTaskbillInfo').map(({ queryType, taskbillStatus }) => [
    queryType,
    taskbillStatus,
  ]);
  expect(asked).toEqual([
    [1, 0],
    [2, 0],
    [2, 2],
    [1, 0],
  ]);

  await phone.getByText('张建军').click();
  await phone.getByText('已完成(2)').click();
  await vi.waitFor(() =>
    expect(sent('getCustomerInfoByTaskbillNo').map(({ status }) => status)).toEqual([1, 2]),
  );
});

test('a shortage is approved once, however often the button is pressed', async () => {
  const { phone, gateway, sent, open } = await driverPhone();
  open('ViewSortManager');
  const button = phone.getByText('审核通过').first();
  await expect.element(button).toBeVisible();
  gateway.next({ path: 'submitAudit', delay: 300 });
  for (let press = 0; press < 3; press++) (button.element() as HTMLElement).click();
  await expect.element(phone.getByText('已审核')).toBeVisible();
  expect(sent('submitAudit')).toMatchObject([{ lackId: 1 }]);
  await phone.getByText('分拣明细').first().click();
  await expect.element(phone.getByText('马师傅')).toBeVisible();
});
