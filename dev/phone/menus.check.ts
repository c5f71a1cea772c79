import { expect, test } from 'vitest';
import { appPhone } from './appPhone';
import { isText, textOf } from './views';

const phone = appPhone();
const days = () => phone.find(view => isText(view) && /^\d{4}年\d\d月\d\d日$/.test(textOf(view)));

test('a menu opens below its button', async () => {
  await phone.openPage('DRIVER', 'ViewMonitor');
  await phone.pass(1000, () => days().length === 1);
  const [button] = days();
  await phone.press(button);
  await phone.pass(1000);
  const { y, height } = phone.placeOf(button);
  const [, firstEntry] = days();
  expect(phone.placeOf(firstEntry).y).toBeGreaterThan(y + height);
});
