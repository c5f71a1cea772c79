import { expect, test } from 'vitest';
import type * as presses from '#/platform/presses';
import { appPhone } from './appPhone';
import { KEYBOARD_TOP } from './phone';
import { isText, textOf, type ViewNode } from './views';

const phone = appPhone();

test.runIf(phone.system === 'ios').each([
  ['a sheet', 'DRIVER', 'ViewSupplierList', '输入编码收货', '手动输入'],
  ['a dialog', 'V-IRE', 'ViewBatchTurnUp', '全部上调%', '填写整体上调比例'],
])('%s lies between the clock and the keyboard', async (_, module, page, button, title) => {
  const close = await phone.openPage(module, page);
  await phone.press(button);
  await phone.pass(1000);
  phone.showKeyboard();
  await phone.pass(1000);
  const [heading] = phone.find(view => isText(view) && textOf(view) === title);
  expect(phone.placeOf(heading).y).toBeGreaterThan(44);
  const { y, height } = phone.placeOf(phone.fields().slice(-1)[0]);
  expect(y + height).toBeLessThan(KEYBOARD_TOP);
  close();
});

test.runIf(phone.system === 'ios')(
  'the field that is typed into comes out from under the keyboard',
  async () => {
    await phone.openPage('V-IRE', 'ViewBankCardAdd');
    await phone.see('紧急联系人');
    await phone.pass(500);
    const field = () => phone.fields().slice(-1)[0];
    phone.focus(field());
    phone.showKeyboard();
    await phone.pass(1000);
    const { y, height } = phone.placeOf(field());
    expect(y + height).toBeLessThan(KEYBOARD_TOP);
  },
);

test.runIf(phone.system === 'ios')(
  'a field with a limit lets a Chinese word be composed, and shows what is sent',
  async () => {
    await phone.openPage('V-IRE', 'ViewBankCardAdd');
    await phone.see('紧急联系人');
    const name = () => phone.fields()[0];
    const composing = `${'名'.repeat(18)}ni hao`;
    phone.focus(name());
    phone.fill(name(), composing);
    await phone.pass(100);
    expect(textOf(name())).toBe(composing);
    phone.load<typeof presses>('src/platform/presses.ts').takesPress({ pageX: 200, pageY: 600 });
    await phone.pass(100);
    expect(textOf(name())).toBe(composing.slice(0, 20));
    phone.fill(name(), composing);
    phone.blur(name());
    await phone.pass(100);
    expect(textOf(name())).toBe(composing.slice(0, 20));
    phone.fill(name(), `${'名'.repeat(19)}😀`);
    await phone.pass(100);
    expect(textOf(name())).toBe('名'.repeat(19));
  },
);

test('a price counts once the keyboard has gone, or a grey button was pressed', async () => {
  const ends = [() => phone.press('提交')];
  if (phone.system === 'android') ends.push(async () => phone.emit('keyboardDidHide'));
  for (const endTyping of ends) {
    const close = await phone.openPage('V-IRE', 'ViewPriceAdjustEdit');
    await phone.see('调价商品');
    const price = () => phone.fields().at(-1) as ViewNode;
    phone.focus(price());
    phone.fill(price(), '1');
    await phone.pass(100);
    await endTyping();
    await phone.see('原因');
    close();
  }
});

test('who clears a search goes on typing, who cancels it does not', async () => {
  const close = await phone.openPage('V-IRE', 'ViewChoseMerchantAddress');
  await phone.pass(2000);
  const field = phone.fields().at(-1) as ViewNode;
  phone.focus(field);
  phone.fill(field, '望京');
  await phone.see('取消');
  await phone.press(phone.find(({ props }) => props.accessibilityLabel === '清除')[0]);
  await phone.pass(500);
  await phone.see('取消');
  await phone.press('取消');
  await phone.seeNoMore('取消');
  close();
});

test.runIf(phone.system === 'android')(
  'the cursor stays while the phone exchanges its keyboard',
  async () => {
    await phone.openPage('V-IRE', 'ViewChoseMerchantAddress');
    await phone.pass(2000);
    phone.focus(phone.fields().at(-1) as ViewNode);
    phone.emit('keyboardDidHide');
    await phone.pass(100);
    phone.emit('keyboardDidShow', { endCoordinates: { height: 300 } });
    await phone.pass(500);
    await phone.see('取消');
    phone.emit('keyboardDidHide');
    await phone.pass(500);
    await phone.seeNoMore('取消');

    // Who touches another field at once has its cursor.
    phone.focus(phone.fields().at(-1) as ViewNode);
    phone.blur(phone.fields().at(-1) as ViewNode);
    phone.emit('keyboardDidHide');
    await phone.pass(100);
    phone.focus(phone.fields().at(-1) as ViewNode);
    await phone.pass(500);
    await phone.see('取消');
  },
);

test('a dialog that was typed into leaves the next swipe to the list below', async () => {
  const close = await phone.openPage('V-IRE', 'ViewBatchTurnUp');
  await phone.see('新鲜胡萝卜');
  const [row] = phone.find(view => isText(view) && textOf(view).includes('新鲜胡萝卜'));
  await phone.press('全部上调%');
  await phone.see('填写整体上调比例');
  phone.focus(phone.fields().at(-1) as ViewNode);
  await phone.press('取消');
  await phone.seeNoMore('填写整体上调比例');
  expect(phone.dragFrom(phone.placeOf(row))).toBe(true);
  close();
});
