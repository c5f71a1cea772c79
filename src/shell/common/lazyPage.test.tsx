/*
 * Opens lazily loaded pages whose loaders fail once or take their time, to check when a loader
 * runs again, what the boundary is told, and that a report made on opening comes after the page's
 * own effects.
 */
import { useEffect } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { PageProps } from '#/platform/navigation';
import { screen } from '#dev/testing';
import { lazyPage } from './lazyPage';
import { pagesDrawn } from './loadingPages';
import { PageBoundary } from './PageBoundary';

const navigation = {} as PageProps['navigation'];

test('a page loads once; one that failed to load is reported and loads when it is opened again', async () => {
  const crashed = vi.fn();
  const load = vi.fn(async () => ({ default: () => <Text>page</Text> }));
  load.mockRejectedValueOnce(new Error('offline'));
  const Page = lazyPage(load);
  const open = () =>
    screen(
      <PageBoundary navigation={navigation} onCrash={crashed}>
        <Page navigation={navigation} />
      </PageBoundary>,
    );
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await expect.element((await open()).getByText('页面发生了错误，点击返回')).toBeVisible();
  expect(crashed).toHaveBeenCalledWith(navigation, new Error('offline'), expect.anything());
  // Three openings make two loads: the failed one, and one that both of these openings share.
  for (let time = 0; time < 2; time++) {
    await expect.element((await open()).getByText('page', { exact: true })).toBeVisible();
  }
  expect(load).toHaveBeenCalledTimes(2);
});

const said: string[] = [];
function Slow() {
  useEffect(() => void said.push('page'), []);
  return <Text>slow</Text>;
}
const SlowPage = lazyPage(async () => {
  await new Promise(resolve => setTimeout(resolve, 50));
  return { default: Slow };
});
function Opened() {
  // This effect runs while the page is still loading for 50 ms, so without the wait in pagesDrawn,
  // 'report' would come before 'page'.
  useEffect(() => void pagesDrawn().then(() => said.push('report')), []);
  return <SlowPage navigation={navigation} />;
}

test('who reports a page when it opens can wait for what the page says of itself', async () => {
  await screen(<Opened />);
  await expect.poll(() => said).toEqual(['page', 'report']);
});
