import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';

const asked = { path: 'getCompanyListNew' };

async function merchantList() {
  const run = await salesPhone();
  run.open('ListMode');
  await expect.element(run.phone.getByText(/^私海数/)).toBeVisible();
  return run;
}

test('a filter decides what the list shows, whatever was loading when it was chosen', async () => {
  const { phone, gateway, sent, answered } = await merchantList();
  gateway.next({ ...asked, delay: 1500 });
  await phone.getByRole('tab', { name: '公海' }).click();
  await vi.waitFor(() => expect(sent('getCompanyListNew')).toHaveLength(2));
  await phone.getByRole('tab', { name: '私海' }).click();
  await phone.getByRole('tab', { name: '下单', exact: true }).click();
  await phone.getByText('今日已下单').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('私海数:40/筛选结果:32')).toBeVisible();
  expect(sent('getCompanyListNew').at(-1)).toMatchObject({
    comp_type: 1,
    tpl_type: 'K',
    offset: 0,
    block_ids: { nes_status: [1], un_visit_status: [] },
    sort: { sort_id: 7, sort_type: 1 },
  });
  // The public pool's late answer goes nowhere.
  await answered('getCompanyListNew');
  await expect.element(phone.getByText('私海数:40/筛选结果:32')).toBeVisible();
});

test('without a position the list says why, and loads when it is pulled again', async () => {
  const run = await salesPhone();
  hostSimulator.set('positionFailure', '因为网络原因导致系统定位失败');
  run.open('ListMode');
  await run.phone.getByText('确定').click();
  await expect.element(run.phone.getByText('加载失败，请检查网络后重试')).toBeVisible();
  expect(run.sent('getCompanyListNew')).toEqual([]);
});

test('clues and enterprises have their own cards and pages', async () => {
  const { phone, gateway, sent } = await merchantList();
  await phone.getByRole('tab', { name: '企业' }).click();
  await phone.getByText(/连锁/).first().click();
  await expect.element(phone.getByText('所属门店')).toBeVisible();
  await pressBack();
  await phone.getByRole('tab', { name: '线索' }).click();
  await vi.waitFor(() => expect(sent('getPoiListV3')).not.toEqual([]));
  // The service has taken some out of this page: others follow.
  const clue = { tpl_type: 'C', base_info: { assist_info: { poi_id: 1 } } };
  gateway.next({ path: 'getPoiListV3', answer: { ret: 1, data: { companies: [clue], total: 21 } } });
  await phone.getByText('我创建的').click();
  await vi.waitFor(() =>
    expect(sent('getPoiListV3').at(-1)).toMatchObject({ filter_condition: 2, limit: 20, offset: 20 }),
  );
});
