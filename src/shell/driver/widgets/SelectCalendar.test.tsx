import { beforeEach, expect, test, vi } from 'vitest';
import { Provider } from '#/ui/common/theme/Provider';
import { screen } from '#dev/testing';
import { SelectCalendar, type SelectCalendarProps } from './SelectCalendar';

const now = new Date(2024, 4, 20, 15, 30);
const unix = (date: Date) => date.getTime() / 1000;
const selectCalendarData = vi.fn();

beforeEach(() => {
  selectCalendarData.mockClear();
  vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true, now });
});

async function open(props: Partial<SelectCalendarProps> = {}) {
  const curTime = unix(new Date(2024, 4, 6));
  const view = await screen(
    <Provider>
      <SelectCalendar title="取件返仓" {...{ curTime, selectCalendarData, ...props }} />
    </Provider>,
  );
  await view.getByText('取件返仓').click();
  return view;
}

test('the shown day stays unless another is chosen; no day is reported as the current time', async () => {
  const view = await open();
  await expect.element(view.getByText('2024-05-06')).toBeVisible();
  await view.getByText('确认').click();
  expect(selectCalendarData).toHaveBeenLastCalledWith(unix(new Date(2024, 4, 6)));

  await expect.element(view.getByText('重置')).not.toBeInTheDocument();
  await view.getByText('取件返仓').click();
  await view.getByText('重置').click();
  await view.getByText('确认').click();
  // The clock goes on meanwhile.
  expect(selectCalendarData).toHaveBeenLastCalledWith(expect.closeTo(unix(now), -1));

  await expect.element(view.getByText('重置')).not.toBeInTheDocument();
  await view.getByText('取件返仓').click();
  await view.getByText('9', { exact: true }).last().click();
  await view.getByText('确认').click();
  expect(selectCalendarData).toHaveBeenLastCalledWith(unix(new Date(2024, 4, 9)));
});

test('days up to the 30th after today can be offered', async () => {
  const view = await open({ allowSelectAfterTime: true, timeMode: 'month' });
  await expect.element(view.getByText('05月6日')).toBeVisible();
  const june = view.getByTestId('2024-06');
  await june.getByText('19', { exact: true }).click();
  await june.getByText('20', { exact: true }).click({ force: true });
  await expect.element(view.getByText('2024年06月19日')).toBeVisible();
});
