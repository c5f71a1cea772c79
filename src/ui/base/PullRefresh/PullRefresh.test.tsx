import { createRef } from 'react';
import { Text, View } from 'react-native';
import { expect, test } from 'vitest';
import { drag, screen } from '#dev/testing';
import { PullRefresh } from './PullRefresh';
import { RefreshIndicator, type RefreshIndicatorHandle } from './RefreshIndicator';

test.for(['mouse', 'finger'] as const)(
  'a long pull by %s refreshes at the top and loads more at the end',
  async using => {
    const told: string[] = [];
    let finish = () => {};
    const work = (name: string) => () => {
      told.push(name);
      return new Promise<void>(resolve => {
        finish = resolve;
      });
    };
    const view = await screen(
      <PullRefresh onRefresh={work('refresh')} onLoadMore={work('more')} indicator={{ hint: state => state }}>
        {Array.from({ length: 12 }, (_, index) => `row ${index}`).map(name => (
          <View key={name} style={{ height: 100 }}>
            <Text>{name}</Text>
          </View>
        ))}
      </PullRefresh>,
    );
    const top = () => expect.poll(() => view.getByText('row 0').element().getBoundingClientRect().y);
    const indicator = view.getByText('refreshing');

    await drag(view.getByText('row 3'), { y: 60 }, using);
    await top().toBe(0);
    await drag(view.getByText('row 3'), { y: 160 }, using);
    await top().toBe(50);
    await expect.element(indicator).toBeVisible();
    expect(told).toEqual(['refresh']);
    finish();
    await expect.element(indicator).not.toBeInTheDocument();
    await top().toBe(0);

    view.getByText('row 11').element().scrollIntoView();
    await top().toBe(812 - 1200);
    await drag(view.getByText('row 8'), { y: -160 }, using);
    await top().toBe(812 - 1200 - 50);
    expect(told).toEqual(['refresh', 'more']);
    finish();
    await expect.element(indicator).not.toBeInTheDocument();

    // Away from the ends it scrolls.
    await drag(view.getByText('row 8'), { y: 200 }, using);
    await top().toBeGreaterThan(812 - 1200);
    expect(told).toHaveLength(2);
  },
);

test('an indicator shows what its owner draws for the state it was set to', async () => {
  const indicator = createRef<RefreshIndicatorHandle>();
  const view = await screen(
    <RefreshIndicator
      ref={indicator}
      renderRefreshView={state => state === 'done' && <Text>all new</Text>}
    />,
  );
  await expect.element(view.getByText('正在刷新')).toBeVisible();
  indicator.current?.setState('done');
  await expect.element(view.getByText('all new')).toBeVisible();
  await expect.element(view.getByText('正在刷新')).not.toBeInTheDocument();
});
