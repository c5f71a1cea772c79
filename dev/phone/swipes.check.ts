import { expect, test } from 'vitest';
import { appPhone } from './appPhone';

const phone = appPhone();

test.runIf(phone.system === 'ios')("an iPhone's swipe closes a form only while it is empty", async () => {
  await phone.openPage('DRIVER', 'AttendanceAskLeavePage');
  await phone.see('我要请假');
  const type = async (text: string) => {
    phone.fill(phone.fields().slice(-1)[0], text);
    await phone.pass(100);
  };
  await type('病了');
  phone.swipe();
  await phone.pass(1000);
  expect(phone.texts()).toContain('我要请假');

  await type('');
  phone.swipe();
  await phone.seeNoMore('我要请假');
});

test.runIf(phone.system === 'ios')(
  "an iPhone's swipe closes a container only from its first page",
  async () => {
    await phone.openPage('DRIVER', 'ViewPickUpList');
    await phone.press('好又多烧烤');
    await phone.see('取件单号');
    phone.swipe();
    await phone.pass(500);
    expect(phone.texts()).toContain('取件任务');
    await phone.goBack();
    await phone.seeNoMore('取件单号');
    phone.swipe();
    await phone.seeNoMore('取件任务');
  },
);
