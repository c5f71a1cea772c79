/*
 * Tests both ways to choose a place, by name and by moving the map, against the sample places of
 * the simulator.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { places } from '#dev/samples/places';
import { drag } from '#dev/testing';

const [restaurant, , barbecue, buns] = places;

test('a place is found by its name and handed back', async () => {
  const { phone, ask } = await salesPhone();
  // Without coordinates the map starts at the simulated position, where the restaurant's address
  // is found.
  const chosen = ask('ViewChoseMerchantAddress');
  await expect.element(phone.getByText(restaurant.address)).toBeVisible();
  const search = phone.getByPlaceholder('搜索地点');
  await search.fill('烧烤');
  await expect.element(phone.getByText(barbecue.name)).toBeVisible();
  // A search without results comes in between, so that the list must recover from being empty.
  await search.fill('没有这个地方');
  await expect.element(phone.getByText('暂无搜索结果')).toBeVisible();
  await search.fill('烧烤');
  await phone.getByText(barbecue.name).click();
  // The picker hands back `area` under the name `region`.
  const { area, ...place } = barbecue;
  expect(await chosen).toEqual({ ...place, region: area });
  await expect.element(phone.getByText('选择地址')).not.toBeInTheDocument();
});

test('the map begins at the stored place and names the one that it is moved to', async () => {
  const { phone, ask } = await salesPhone();
  const chosen = ask('ViewChoseMerchantAddress', { lat: barbecue.latitude, lon: barbecue.longitude });
  await expect.element(phone.getByText(barbecue.address)).toBeVisible();
  // It is the current place already.
  await expect.element(phone.getByText(barbecue.name)).not.toBeInTheDocument();

  const zoomOut = phone.getByText('−');
  // Zoomed out, the same drag of 200 pixels covers more ground.
  for (let step = 0; step < 4; step++) await zoomOut.click();
  await drag(zoomOut, { x: -200, y: -200 });
  // Now there are both the current place and the shop that stands there.
  await vi.waitFor(() => expect(phone.getByText(buns.address).all()).toHaveLength(2));
  // Two rows share the address now, so the current place is picked by its name.
  await phone.getByText('【当前位置】').click();
  // The answer belongs to where the map was moved, not to the stored place.
  expect(await chosen).toMatchObject({ address: buns.address, region: '丰台区' });
});
