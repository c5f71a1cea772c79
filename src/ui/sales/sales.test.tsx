import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Text, View } from '../common/primitives';
import { Button } from './Button';
import { ListAdapter } from './ListAdapter';
import { RunningLamp } from './RunningLamp';

test('a sales list has pages of 15 rows and lends out copies of its list', () => {
  const adapter = new ListAdapter<number>().appendList(Array.from({ length: 15 }, (_, index) => index));
  expect([adapter.loadStatus, adapter.pageNum]).toEqual(['normal', 2]);
  adapter.list.push(15);
  expect(new ListAdapter(adapter).list).toHaveLength(15);
});

test('any true value disables a sales button', async () => {
  const press = vi.fn();
  const view = await screen(
    <Button disabled="yes" onPress={press}>
      提交
    </Button>,
  );
  await view.getByText('提交').click({ force: true });
  expect(press).not.toHaveBeenCalled();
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
