import type * as React from 'react';
import type * as Native from 'react-native';
import { expect, test } from 'vitest';
import type * as modal from '#/ui/common/popups/Modal';
import type * as provider from '#/ui/common/theme/Provider';
import { appPhone } from './appPhone';
import type { ViewNode } from './views';

const phone = appPhone();

const ways = [phone.type, phone.typeAhead];

const isNumber = ({ props }: ViewNode) => /num|pad/.test(`${props.keyboardType}`);
const numberFields = () => phone.fields().filter(isNumber);

test.each([
  // The low price at the end asks for more numbers.
  ['V-IRE', 'ViewPriceAdjustEdit', ['12.5', '25', '120', '1', '34⌫', '3⌫2']],
  ['V-IRE', 'ViewBatchTurnUp', ['12.5', '25', '3⌫2']],
  ['DRIVER', 'ViewPickUpList', ['0', '1']],
])(
  '%s %s: a number typed into each field takes the place of what stands there',
  async (module, page, numbers) => {
    const close = await phone.openPage(module, page);
    await phone.pass(2500);
    expect(numberFields()).not.toHaveLength(0);
    const typings = ways.flatMap(type => numbers.flatMap(keys => [0, 1, 99].map(at => ({ type, keys, at }))));
    for (let place = 0; place < numberFields().length; place++) {
      const field = numberFields()[place];
      for (const { type, keys, at } of typings) {
        const before = phone.textIn(field);
        phone.focus(field, Math.min(at, before.length));
        await phone.pass(300);
        await type(field, keys);
        const number = keys.replace(/\d⌫/, '');
        expect(`${before} at ${at}: ${phone.textIn(field)}`).toBe(`${before} at ${at}: ${number}`);
        phone.blur(field);
        await phone.pass(50);
      }
    }
    close();
  },
);

test('a quantity is what stands in its field, and an emptied field stands for none', async () => {
  const close = await phone.openPage('DRIVER', 'ViewSupplierCheckGoods');
  await phone.press('部分收货');
  await phone.see('请输入此次收货的数量');
  await phone.pass(500);
  const received = () => phone.sent('receivePartGoods').map(({ checkNum }) => checkNum);
  const field = phone.fields().at(-1) as ViewNode;
  phone.focus(field);
  await phone.type(field, '⌫⌫⌫');
  await phone.press('确定');
  await phone.press('确定');
  expect(received()).toEqual([]);
  await phone.type(field, '90');
  expect(Number(phone.textIn(field))).toBeLessThan(90);
  await phone.type(field, '⌫⌫⌫');
  await phone.type(field, '5');
  await phone.press('确定');
  await phone.pass(500);
  expect(received()).toEqual([5]);
  close();
});

test('a press anywhere on the row of a form puts the cursor into its field', async () => {
  const close = await phone.openPage('V-IRE', 'ViewBankCardAdd');
  await phone.press('紧急联系人');
  expect(phone.cursorIn()).toBeDefined();
  close();
});

const { createElement: draw, useState } = phone.load<typeof React>('node_modules/react/index.js');
const framework = `src/platform/phoneFramework/${phone.system}.tsx`;
const { AppRegistry, TextInput } = phone.load<typeof Native>(framework);
const { Modal } = phone.load<typeof modal>('src/ui/common/popups/Modal.tsx');
const { Provider } = phone.load<typeof provider>('src/ui/common/theme/Provider.tsx');

function PageWithPopup() {
  const [value, onChangeText] = useState('');
  return draw(Modal, { visible: true }, draw(TextInput, { value, onChangeText }));
}

test('a Chinese word can be composed in a popup whose text its page keeps', async () => {
  AppRegistry.registerComponent('PageWithPopup', () => () => draw(Provider, {}, draw(PageWithPopup)));
  const close = phone.open('PageWithPopup', {});
  await phone.pass(1000);
  const [field] = phone.fields();
  phone.focus(field);
  await phone.compose(field, 'nihao', '你好');
  expect(phone.textIn(field)).toBe('你好');
  close();
});
