/*
 * Checks that a period confirmed on the calendar page resolves the promise of the caller.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('the chosen period reaches the page that asked for it', async () => {
  const { phone, ask } = await salesPhone();
  // Not awaited here, since it settles only once the period has been confirmed below.
  const period = ask('ViewCalendar', { maxDate: '2026-12-23' });
  await phone.getByRole('tab', { name: '周' }).click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('选择日期')).not.toBeInTheDocument();
  expect(await period).toEqual({
    dataName: '2026.12.20-2026.12.23',
    startData: '20261220',
    endData: '20261223',
    dataType: 2,
    isToday: false,
  });
});
