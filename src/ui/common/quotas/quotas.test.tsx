import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import * as sales from '../../sales/quotas';
import { Text, View } from '../primitives';
import { Provider } from '../theme/Provider';
import { themes } from '../theme/sets';
import { GridAttentionQuotas } from './AttentionQuotas';
import { DGridQuotas, type QuotaShowType } from './DGridQuotas';
import type { Quota } from './QuotaCell';
import { GridQuotas, Quotas } from './Quotas';

const { $crm_up_color, $crm_down_color } = themes.driver;

test.each<[Quota, string]>([
  [{ name: '筐', current: 0, total: 10 }, '筐：0/10'],
  [{ name: '筐', current: '', total: 10, unit: '个' }, '筐：10个'],
  [{ name: '筐', current: 3, total: ' ' }, '筐：3'],
  [{ name: ' ', current: 3 }, ''],
])('%j reads "%s" in both kits', async (quota, text) => {
  await screen(
    <>
      <View testID="driver">
        <DGridQuotas data={[{ quota }]} />
      </View>
      <View testID="sales">
        <sales.DGridQuotas data={[{ quota }]} />
      </View>
    </>,
  );
  const texts = () =>
    [...document.querySelectorAll('[data-testid=screen] [data-testid]')].map(box => box.textContent);
  await expect.poll(texts).toEqual([text, text]);
});

test('a long figure shrinks to its place and reports its record', async () => {
  const quota = { name: '已送商户', current: '1,112', total: '1,120', unit: '家', action_type: 'PAGE' };
  const press = vi.fn();
  const view = await screen(
    <View style={{ width: 320 }}>
      <DGridQuotas
        data={[quota, quota, quota, quota].map(each => ({ quota: each }))}
        showType="vertical_1"
        onQuotaPress={press}
      />
    </View>,
  );
  const values = view.getByText('1,112/1,120家');
  await expect.element(values.first()).toBeVisible();
  const places = values.elements().map(element => element.getBoundingClientRect());
  for (const [index, { left, right }] of places.entries()) {
    expect(left).toBeGreaterThanOrEqual(index * (320 / 4));
    expect(right).toBeLessThanOrEqual((index + 1) * (320 / 4));
  }
  const [value] = values.elements();
  expect(value.scrollWidth).toBeLessThanOrEqual(value.clientWidth);
  expect(document.querySelectorAll('svg')).toHaveLength(4);
  await values.nth(1).click();
  expect(press.mock.calls).toEqual([[quota]]);
});

test('places stay empty for a kind of cell that a kit lacks', async () => {
  const data = [{ quota: { name: '筐', current: 1 } }];
  const view = await screen(
    <>
      <DGridQuotas data={data} showType={'round' as QuotaShowType} />
      <sales.DGridQuotas data={data} showType="vertical_1" />
      <Text>below</Text>
    </>,
  );
  await expect.element(view.getByText('below')).toBeVisible();
  expect(document.body.textContent).not.toContain('筐');
});

test.each([
  [1, '月环比', $crm_up_color],
  ['1', '月环比', $crm_up_color],
  [-1, '月环比', $crm_down_color],
  ['0', undefined, undefined],
  ['', undefined, undefined],
])('a trend of %j', async (trend, label, color) => {
  const view = await screen(
    <Provider value={{ theme: themes.driver }}>
      <GridQuotas
        data={[
          { name: '下单', format: '18', trend, contrast_cycle: 3, contrast_type: 1, contrast_format: '2%' },
        ]}
      />
    </Provider>,
  );
  await expect.element(view.getByText('18')).toBeVisible();
  expect(view.getByText('月环比').query()?.textContent).toBe(label);
  if (color) await expect.element(view.getByText('2%')).toHaveStyle({ color });
  else expect(view.getByText('2%').query()).toBeNull();
});

test('strips and grids tell which figure was pressed, once', async () => {
  const press = vi.fn();
  const data = [{ name: '今日未下单' }, { name: '即将流失', jump_type: 'Page' }];
  const view = await screen(
    <>
      <Quotas data={data} onPress={press} itemWidth={40} />
      <GridAttentionQuotas data={data} onPress={press} />
    </>,
  );
  const [inStrip, inGrid] = [view.getByText('即将流失').first(), view.getByText('即将流失').last()];
  await inStrip.click();
  await inGrid.click();
  expect(press.mock.calls).toEqual([
    [data[1], 1],
    [data[1], 1],
  ]);
});
