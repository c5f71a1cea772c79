import dayjs from 'dayjs';
import { afterEach, expect, test, vi } from 'vitest';
import { driverPhone } from '#dev/driverApp';

afterEach(() => void vi.useRealTimers());

test.each([
  ['07:59', 0],
  ['08:00', 1],
])('at %s the routes of the day in %i days show', async (time, days) => {
  const now = dayjs(`2026-03-31 ${time}`);
  vi.useFakeTimers({ toFake: ['Date'], now: now.toDate() });
  const { phone, sent, open } = await driverPhone();
  open('ViewOperateSiteData');
  const day = now.add(days, 'day');
  await expect.element(phone.getByText(day.format('M月D日排线'))).toBeVisible();
  await expect
    .poll(() => sent('queryArrangeRouteSummary'))
    .toMatchObject([{ deliveryDate: day.format('YYYY-MM-DD') }]);
});

test('another day drops the filter that was chosen', async () => {
  const { phone, sent, open } = await driverPhone();
  open('ViewOperateSiteData');
  await phone.getByText('站点', { exact: true }).click();
  await phone.getByText('海淀中关村站').click();
  await phone.getByText('确认筛选').click();
  await expect.element(phone.getByText('全部站点')).not.toBeInTheDocument();

  await phone.getByText(/^\d{4}-\d\d-\d\d$/).click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('全部站点')).toBeVisible();
  const filters = sent('queryArrangeRouteSummary').map(({ filter }) => filter);
  expect(filters).toEqual([undefined, '{"station":{"stationRegionId":[302]}}', null]);
});
