import { expect, test } from 'vitest';
import { appPhone } from './appPhone';
import { isText, textOf } from './views';

const phone = appPhone();

test.each([
  ['DRIVER', 'AttendanceCalendarPage'],
  ['V-IRE', 'ViewCalendar'],
  ['V-IRE', 'ViewOrderCalender'],
])('%s: a week of %s has seven days in a row', async (module, page) => {
  const close = await phone.openPage(module, page);
  await phone.pass(2000);
  const days = phone.find(view => isText(view) && /^\d\d?$/.test(textOf(view)));
  const heights = days.map(day => Math.round(phone.placeOf(day).y));
  const inRow = heights.map(y => heights.filter(other => other === y).length);
  expect(Math.max(...inRow)).toBe(7);
  close();
});
