import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { SegmentedControl } from './SegmentedControl';

test('reports another segment, and not the chosen one again', async () => {
  const onChange = vi.fn();
  const view = await screen(
    <SegmentedControl data={['日', '周', '月']} selectedIndex={1} onChange={onChange} />,
  );
  await view.getByText('周').click();
  await view.getByText('月').click();
  await view.getByText('月').click();
  expect(onChange.mock.calls).toEqual([['月', 2]]);
});
