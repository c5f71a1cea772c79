import { expect, test } from 'vitest';
import { appPhone } from './appPhone';
import { insets } from './nativeModules';
import { isText, textOf } from './views';

const phone = appPhone();

test('a title stands below the clock', async () => {
  await phone.openPage('DRIVER', 'AttendanceAskLeavePage');
  await phone.see('我要请假');
  await phone.pass(100);
  const [title] = phone.find(view => isText(view) && textOf(view) === '我要请假');
  expect(phone.placeOf(title).y).toBeGreaterThanOrEqual(insets.top);
});
