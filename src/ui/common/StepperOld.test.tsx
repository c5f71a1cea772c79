/*
 * Without `value` the stepper must keep the number itself: from 1, two presses reach the limit of
 * 3.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { StepperOld } from './StepperOld';

test('an owner need not keep the number, which stays within its limits', async () => {
  const onChange = vi.fn();
  const view = await screen(<StepperOld defaultValue={1} max={3} onChange={onChange} />);
  const plus = view.getByLabelText('增加');
  await plus.click();
  await plus.click();
  await expect.element(plus).toBeDisabled();
  const field = view.getByRole('textbox');
  await expect.element(field).toHaveValue('3');
  await field.fill('0');
  // Forced, as a click would otherwise wait for the button to be enabled. It must add no call
  // after the typed 0.
  await view.getByLabelText('减少').click({ force: true });
  expect(onChange.mock.calls.map(([value]) => value)).toEqual([2, 3, 0]);
});
