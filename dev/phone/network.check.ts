import { expect, test } from 'vitest';
import { appPhone } from './appPhone';

const phone = appPhone();

test.runIf(phone.system === 'android')('what found no connection is told as unsent', async () => {
  await phone.openPage('DRIVER', 'ViewPickUpList');
  await phone.press('确认取件');
  phone.loseNetwork('Failed to connect to gateway/10.0.0.1:443');
  await phone.press('确定');
  await phone.pass(3000);
  expect(new Set(phone.told)).toEqual(new Set(['网络错误, 请稍候再试']));
});
