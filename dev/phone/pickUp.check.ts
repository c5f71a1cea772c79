import { expect, test } from 'vitest';
import { appPhone } from './appPhone';

const phone = appPhone();

test('a driver confirms a pick-up and looks at the next one', async () => {
  const close = await phone.openPage('DRIVER', 'ViewPickUpList');
  await phone.see('确认取件');
  phone.fill(phone.fields()[0], '0');
  await phone.press('确认取件');
  await phone.press('确定');
  await phone.seeNoMore('老张川菜馆');
  expect(phone.sent('confirmPickUp')).toMatchObject([{ pickUps: [{ pickUpDetails: [{ returnNum: '0' }] }] }]);

  await phone.press('好又多烧烤');
  await phone.see('取件单号');
  await phone.goBack();
  await phone.seeNoMore('取件单号');
  close();
});
