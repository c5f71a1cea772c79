import { expect, test } from 'vitest';
import { isLogin } from '#/shell/sales/session';
import { salesPhone } from '#dev/salesApp';
import { isRankShown, rankList } from './rankList';

test('a ranking begins with the country and keeps the tabs of its first answer', async () => {
  const { gateway, sent } = await salesPhone();
  await isLogin();
  expect(await isRankShown()).toBe(true);
  const list = rankList();
  await list.refresh();
  const tabs = list.value?.rankTabs;
  expect(tabs?.[0]).toMatchObject({
    label: '全国',
    value: 'whole_country',
    item: [{ value: 'the_week', filter: [{ label: '有效SKU', value: 'valid_sku' }, {}] }, {}],
  });
  gateway.next({ path: 'getRankList', answer: { ret: 1, data: { data: { titles: [{ name: '大区' }] } } } });
  await list.show({ range: 'region', date: 'the_month', quota: 'amount' });
  expect(list.value?.rankTabs).toEqual(tabs);
  expect(sent('getRankList')).toMatchObject([
    { range: 'whole_country', date: 'the_week', quota: 'valid_sku' },
    { range: 'region', date: 'the_month', quota: 'amount' },
  ]);
});
