import { expect, test } from 'vitest';
import { appPhone } from './appPhone';
import { isText, textOf } from './views';

const phone = appPhone();

test('a second press meets nothing that the first one has only just changed', async () => {
  const close = await phone.openPage('V-IRE', 'ViewGoodDetail');
  const toggled = () => phone.sent('Recommond').length;
  await phone.press('收藏');
  await phone.pass(200);
  await phone.pressAtOnce('收藏');
  await phone.pass(200);
  expect(toggled()).toBe(1);
  await phone.press('收藏');
  await phone.pass(200);
  expect(toggled()).toBe(2);
  close();
});

test('who has just pressed can scroll at once from where the thumb still rests', async () => {
  await phone.openPage('V-IRE', 'ListMode');
  await phone.see('老张川菜馆');
  const [merchant] = phone.find(view => isText(view) && textOf(view).includes('老张川菜馆'));
  await phone.press(merchant);
  const place = phone.placeOf(merchant);
  await phone.see('订单分析');
  expect(phone.dragFrom(place)).toBe(true);
});

test('a strip of figures scrolls, though a press on it opens its card', async () => {
  await phone.openPage('V-IRE', 'AccompanyList');
  await phone.see('孙海涛');
  const figure = phone.find(view => isText(view) && textOf(view) === '已完成').at(-1);
  expect(figure && phone.dragFrom(phone.placeOf(figure))).toBe(true);
});

test('a button counts where the phone believes it elsewhere, as on a page that slides in', async () => {
  await phone.openPage('V-IRE', 'ViewGoodDetail');
  const toggled = phone.sent('Recommond').length;
  await phone.press('收藏', 300);
  await phone.pass(200);
  expect(phone.sent('Recommond')).toHaveLength(toggled + 1);
});
