import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { screen } from '#dev/testing';
import { PhotoGrid } from './PhotoGrid';
import { SpotLine } from './SpotLine';

test('a press on a stored photo shows all of them in full, beginning with that one', async () => {
  const view = await screen(<PhotoGrid images={['1', '2', '3']} />);
  await view.getByLabelText('照片2').click();
  await expect.element(page.getByText('2/3')).toBeVisible();
});

test('a position is asked for at once, and again when the salesperson has moved', async () => {
  const located = vi.fn();
  const view = await screen(<SpotLine onLocate={located} />);
  await vi.waitFor(() => expect(located).toHaveBeenCalledOnce());
  hostSimulator.setPosition({ latitude: 39.5, longitude: 116.5 });
  await view.getByText('重新定位').click();
  await vi.waitFor(() => expect(located).toHaveBeenLastCalledWith(expect.objectContaining({ lat: 39.5 })));
});
