/*
 * Checks when a switch moves, what it reports and who decides, in a real layout with running
 * animations. The tests lean on the time the knob needs: they act or assert while it is still
 * moving, then poll for its arrival.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Switch } from './Switch';

test('a press moves the switch and reports it on arrival; a press taken by the owner does not', async () => {
  const change = vi.fn();
  const press = vi.fn();
  const view = await screen(
    <>
      <Switch testID="own" onChange={change} />
      <Switch testID="owner" onChange={change} onPress={press} />
      <Switch testID="disabled" onChange={change} disabled />
    </>,
  );
  // `force` skips the wait for a clickable element, which the mask over the disabled switch would
  // hold up.
  for (const id of ['owner', 'disabled']) await view.getByTestId(id).click({ force: true });
  // A direct DOM click returns at once, so the next line still runs before the knob has arrived.
  (view.getByTestId('own').element() as HTMLElement).click();
  expect(change).not.toHaveBeenCalled();
  // One call in total also shows that the other two switches, which share `change`, reported
  // nothing.
  await expect.poll(() => change.mock.calls).toEqual([[true]]);
  expect(press.mock.calls).toEqual([[]]);
  await expect.element(view.getByRole('switch', { checked: true })).toHaveAttribute('data-testid', 'own');
});

test('a second press takes back the first, also while the knob moves', async () => {
  const change = vi.fn();
  const view = await screen(<Switch onChange={change} />);
  const button = view.getByRole('switch');
  await expect.element(button).toBeVisible();
  // With no wait in between, the second press finds the knob heading for true and sends it back.
  // The interrupted move reports nothing, so only the false remains.
  for (let presses = 0; presses < 2; presses++) (button.element() as HTMLElement).click();
  await expect.poll(() => change.mock.calls).toEqual([[false]]);
});

/**
 * Changes `status` only through the text, so each move of the knob here comes from the owner.
 */
function Owned({ onChange }: { onChange: (on: boolean) => void }) {
  const [on, setOn] = useState(false);
  return (
    <>
      <Switch status={on} onChange={onChange} />
      <Text onPress={() => setOn(!on)}>change</Text>
    </>
  );
}

test('the switch ends where its owner wants it, without a report', async () => {
  const change = vi.fn();
  const view = await screen(<Owned onChange={change} />);
  const button = view.getByText('change');
  await expect.element(button).toBeVisible();
  const knob = () => view.getByRole('switch').element().firstElementChild as Element;
  const start = knob().getBoundingClientRect().left;
  const moved = () => knob().getBoundingClientRect().left - start;
  await button.click();
  // The knob's way is width - size - 5. At the default size of 28 the height is 32 and the width
  // is the theme's own, so 19 stands for a width of 52.
  await expect.poll(moved).toBe(19);
  // The second change comes before the knob has arrived.
  (button.element() as HTMLElement).click();
  // Gives the first change time to render: `Owned` negates the `on` of its last render, so two
  // presses in one render would both set the same value.
  await new Promise(requestAnimationFrame);
  (button.element() as HTMLElement).click();
  await expect.poll(moved).toBe(19);
  await expect.element(view.getByRole('switch')).toBeChecked();
  expect(change).not.toHaveBeenCalled();
});
