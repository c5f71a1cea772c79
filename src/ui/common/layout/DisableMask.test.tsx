/*
 * Checks that a masked button stays visible yet gets no press, while one whose mask is switched
 * off works as usual.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Button } from '../Button';
import { DisableMask } from './DisableMask';

test('touches reach only what is not masked', async () => {
  const press = vi.fn();
  const view = await screen(
    <>
      <DisableMask opacity={0}>
        <Button onPress={() => press('masked')}>masked</Button>
      </DisableMask>
      <DisableMask disable={false}>
        <Button onPress={() => press('free')}>free</Button>
      </DisableMask>
    </>,
  );
  // An `opacity` of 0 counts as not given, so the content must not vanish.
  await expect.element(view.getByText('masked')).toBeVisible();
  // Forced, because the click must go out although the button takes no pointer events.
  await view.getByText('masked').click({ force: true });
  await view.getByText('free').click();
  expect(press.mock.calls).toEqual([['free']]);
});
