import type * as React from 'react';
import type * as Native from 'react-native';
import { expect, test } from 'vitest';
import type * as router from '#/platform/router';
import type * as dropMenu from '#/ui/common/menus/DropMenu';
import type * as modal from '#/ui/common/popups/Modal';
import type * as provider from '#/ui/common/theme/Provider';
import { appPhone } from './appPhone';
import { KEYBOARD_TOP } from './phone';
import { isText, textOf } from './views';

const phone = appPhone();
const { createElement: draw } = phone.load<typeof React>('node_modules/react/index.js');
const framework = `src/platform/phoneFramework/${phone.system}.tsx`;
const { ScrollView, Text, View } = phone.load<typeof Native>(framework);
const { Modal } = phone.load<typeof modal>('src/ui/common/popups/Modal.tsx');
const { DropMenu } = phone.load<typeof dropMenu>('src/ui/common/menus/DropMenu.tsx');
const { Provider } = phone.load<typeof provider>('src/ui/common/theme/Provider.tsx');
const { registerEntry } = phone.load<typeof router>('src/platform/router.tsx');

const CONTAINER_END = phone.system === 'android' ? 752 : 844;

function endOf(text: string) {
  const [shown] = phone.find(view => isText(view) && textOf(view) === text);
  const { y, height } = phone.placeOf(shown);
  return y + height;
}

const long = draw(ScrollView, {}, draw(View, { style: { height: 2000 } }));
const Page = ({ params }: router.ModuleProps) =>
  draw(Provider, {}, draw(Modal, { visible: true, ...params }, long, draw(Text, {}, '确定')));
registerEntry('PageWithSheet', () => Page);

test.each([
  ['a sheet', { popup: true }],
  ['a card', { transparent: true }],
])('%s with more than fits shows its button, also above the keyboard', async (_, form) => {
  const close = phone.open('PageWithSheet', form);
  await phone.pass(1000);
  expect(endOf('确定')).toBeLessThanOrEqual(CONTAINER_END);
  phone.showKeyboard();
  await phone.pass(500);
  expect(endOf('确定')).toBeLessThanOrEqual(KEYBOARD_TOP);
  phone.hideKeyboard();
  close();
});

/** A menu below its button would fit into Android's window, but not into the container. */
const atLowerEdge = { flex: 1, justifyContent: 'flex-end', paddingBottom: 110 } as const;
const entries = ['编辑', '转交', '删除'];
const PageWithMenu = () =>
  draw(
    Provider,
    {},
    draw(View, { style: atLowerEdge }, draw(DropMenu, { data: entries }, draw(Text, {}, '更多'))),
  );
registerEntry('PageWithMenu', () => PageWithMenu);

test('a menu near the lower edge shows all its entries', async () => {
  const close = phone.open('PageWithMenu', {});
  await phone.press('更多');
  await phone.see('删除');
  await phone.pass(500);
  expect(endOf('删除')).toBeLessThanOrEqual(CONTAINER_END);
  close();
});
