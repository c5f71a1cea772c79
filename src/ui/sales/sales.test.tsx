import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Text, View } from '../common/primitives';
import { ListAdapter } from './ListAdapter';
import { RunningLamp } from './RunningLamp';

test('a sales list has pages of 15 rows and lends out copies of its list', () => {
  const adapter = new ListAdapter<number>().appendList(Array.from({ length: 15 }, (_, index) => index));
  expect([adapter.loadStatus, adapter.pageNum]).toEqual(['normal', 2]);
  adapter.list.push(15);
  expect(new ListAdapter(adapter).list).toHaveLength(15);
});

test('a strip of notices is no wider than its texts', async () => {
  const view = await screen(
    <View style={{ flexDirection: 'row' }}>
      <RunningLamp data={['今日收益']} />
      <Text>查看</Text>
    </View>,
  );
  const next = view.getByText('查看');
  await expect.element(next).toBeVisible();
  expect(next.element().getBoundingClientRect().left).toBeLessThan(80);
});
