import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { drag } from '#dev/testing';

const asked = 'getMapCompanyList';
const place = (id: number, lat: number) => ({
  comp_id: 800_100 + id,
  comp_name: `商户${id}`,
  comp_type: 3,
  company_main_type: [{ code: 10804 }],
  person_name: '赵无名',
  location: { lat, lon: 116.4706 },
});

async function openMap() {
  const run = await salesPhone();
  run.gateway.next({
    path: asked,
    answer: { ret: 1, data: { companies: [place(1, 39.9962), place(2, 39.9962), place(3, 39.9985)] } },
  });
  run.open('ListMode');
  await run.phone.getByRole('button', { name: '地图' }).click();
  await expect.element(run.phone.getByLabelText('2家')).toBeVisible();
  return run;
}

test('a group of merchants opens as cards, and a card opens its merchant', async () => {
  const { phone, gateway, sent } = await openMap();
  expect(sent(asked)).toHaveLength(1);
  expect(sent(asked)[0]).toMatchObject({
    comp_type: '1',
    limit: 100,
    point: { lat: 39.9962, lon: 116.4706 },
  });

  await phone.getByLabelText('商户3').click();
  await expect.element(phone.getByText('商户3')).toBeVisible();
  // Nobody may call a person in the public pool.
  await expect.element(phone.getByText('赵无名')).not.toBeInTheDocument();
  await phone.getByLabelText('2家').click();
  await expect.element(phone.getByText('商户1')).toBeVisible();

  gateway.next({ path: asked, answer: { ret: 1, data: { companies: [place(4, 39.9962)] } } });
  await drag(phone.getByLabelText('2家'), { x: 60, y: -120 });
  await expect.element(phone.getByText('商户1')).not.toBeInTheDocument();
  await vi.waitFor(() => expect(sent(asked)).toHaveLength(2));
  await phone.getByLabelText('商户4').click();
  await phone.getByText('商户4').click();
  await expect.element(phone.getByText('切换新版')).toBeVisible();
});

test('another tab has its own merchants on the map, also when an answer for the former one is late', async () => {
  const { phone, gateway, sent, answered } = await openMap();
  gateway.next({
    path: asked,
    delay: 1000,
    // The map may ask again when it has moved back to the salesperson.
    times: 9,
    answer: { ret: 1, data: { companies: [place(4, 39.9962)] } },
  });
  await phone.getByRole('tab', { name: '公海' }).click();
  await expect.element(phone.getByLabelText('2家')).not.toBeInTheDocument();
  await vi.waitFor(() => expect(sent(asked).at(-1)).toMatchObject({ comp_type: '3' }));
  gateway.next({
    path: 'getPoiList',
    times: 9,
    answer: { ret: 1, data: { companies: [{ ...place(5, 39.9962), poi_id: 5 }] } },
  });
  await phone.getByRole('tab', { name: '线索' }).click();
  await expect.element(phone.getByLabelText('商户5')).toBeVisible();
  await answered(asked);
  await expect.element(phone.getByLabelText('商户4')).not.toBeInTheDocument();
  await phone.getByLabelText('商户5').click();
  await phone.getByText('商户5').click();
  await expect.element(phone.getByText('商户信息')).toBeVisible();
});
