/*
 * Checks that a period confirmed on the calendar page is announced through the `TeamCalender`
 * event.
 */
import { expect, test, vi } from 'vitest';
import { on } from '#/platform/events';
import { salesPhone } from '#dev/salesApp';

test('the chosen period reaches the page that asked for it', async () => {
  const { phone, open } = await salesPhone();
  const hear = vi.fn();
  // Listens before the page opens, and stops only after it has closed.
  const stop = on('TeamCalender', hear);
  open('ViewCalendar', { maxDate: '2026-12-23' });
  await phone.getByRole('tab', { name: '周' }).click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('选择日期')).not.toBeInTheDocument();
  stop();
  // The week runs from Sunday the 20th and ends at `maxDate`, Wednesday the 23rd.
  expect(hear).toHaveBeenCalledExactlyOnceWith({
    dataName: '2026.12.20-2026.12.23',
    startData: '20261220',
    endData: '20261223',
    dataType: 2,
    isToday: false,
  });
});
