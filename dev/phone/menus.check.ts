import { expect, test } from 'vitest';
import { appPhone } from './appPhone';
import { isText, textOf, type ViewNode } from './views';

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

test('a press beside a menu closes it and does nothing to the page', async () => {
  await phone.openPage('C-CRM-MANAGER', 'CTeam');
  await phone.see('今日');
  await phone.press('今日');
  await phone.see('昨日');
  await phone.pass(1000);
  await phone.pressAtOnce(phone.viewAt(20, 700) as ViewNode);
  await phone.seeNoMore('昨日');
});
