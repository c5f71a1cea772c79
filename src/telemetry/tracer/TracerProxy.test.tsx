/*
 * Presses TracerProxy twice over: against a stubbed tracer to see the order of calls, then with
 * the real tracer and a mounted gateway to see what gets uploaded. Both tests assign
 * shared.tracer, which the component reads at the moment of a press.
 */
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { shared } from '#/platform/shared';
import { mountGateway } from '#dev/gateway/testing';
import { screen } from '#dev/testing';
import { tracer } from '.';
import { TracerProxy } from './TracerProxy';

test('a press runs its handler and then reports the click, when it has a code', async () => {
  const calls: unknown[][] = [];
  const click = (...args: unknown[]) => calls.push(['click', ...args]);
  shared.tracer = { page: vi.fn(), click, updateParam: vi.fn(), requestRisk: vi.fn() };
  const view = await screen(
    <>
      <TracerProxy
        traceSpm="9.0"
        traceParam={{ a: 1 }}
        traceMarked={['a']}
        onPress={() => calls.push(['one'])}
      >
        <Text>上报</Text>
      </TracerProxy>
      <TracerProxy onPress={() => calls.push(['two'])}>
        <Text>不上报</Text>
      </TracerProxy>
    </>,
  );
  await view.getByText('上报', { exact: true }).click();
  await view.getByText('不上报').click();
  expect(calls).toEqual([['one'], ['click', '9.0', { a: 1 }, ['a']], ['two']]);
});

test('eleven presses arrive at the log engine as two batches', async () => {
  const gateway = mountGateway();
  // Starting the tracer first lets clicks be committed instead of staged, and a click yields an
  // event only once the current page has an id, here 10.
  tracer.init({ routeMap: { home: { pageId: 10 } } }, { app_id: 26 });
  tracer.page('home', {}, true);
  shared.tracer = tracer;
  const view = await screen(
    <TracerProxy traceSpm="9.0">
      <Text>上报</Text>
    </TracerProxy>,
  );
  const button = await vi.waitFor(() => view.getByText('上报').element() as HTMLElement);
  // One by one, they would take a busy machine longer than a batch waits.
  for (let press = 0; press < 11; press++) button.click();
  // Eleven waiting events exceed the default pushLimit of 10, which starts an upload; one event is
  // left for a second batch.
  await expect.poll(() => gateway.events.map(({ dot }) => dot?.length)).toEqual([10, 1]);
  // The click gives only 9.0, and spmParts puts n and page id 10 in front.
  expect(gateway.events[0].dot?.[0]).toMatchObject({ spm: 'n.10.9.0', app_id: 26, app_runtime: 'rn' });
});
