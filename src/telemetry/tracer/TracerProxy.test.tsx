import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { shared } from '#/platform/shared';
import { screen } from '#dev/testing';
import { TracerProxy } from './TracerProxy';

test('a press runs its handler and then reports the click, when it has a code', async () => {
  const calls: unknown[][] = [];
  const click = (...args: unknown[]) => calls.push(['click', ...args]);
  shared.tracer = { page: vi.fn(), click, updateParam: vi.fn(), requestRisk: vi.fn() };
  onTestFinished(() => {
    shared.tracer = undefined;
  });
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
