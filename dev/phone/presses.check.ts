import { expect, test } from 'vitest';
import { appPhone } from './appPhone';

const phone = appPhone();

test('a second press meets nothing that the first one has only just changed', async () => {
  await phone.openPage('V-IRE', 'ViewGoodDetail');
  const toggled = () => phone.sent('Recommond').length;
  await phone.press('收藏');
  await phone.pass(200);
  await phone.pressAtOnce('收藏');
  await phone.pass(200);
  expect(toggled()).toBe(1);
  await phone.press('收藏');
  await phone.pass(200);
  expect(toggled()).toBe(2);
});
