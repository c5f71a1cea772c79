import { type StyleProp, Text, type ViewStyle } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { pressBack } from '#/platform/framework/backHandler';
import { screen } from '#dev/testing';
import { View } from '../primitives';
import { Provider } from '../theme/Provider';
import { DropDownList, type DropDownListProps } from './DropDownList';
import { DropMenu, type DropMenuProps } from './DropMenu';

const orders = ['全部', '待签收', '已签收'];
const days = Array.from({ length: 12 }, (_, day) => ({ label: `${day + 1} 日`, key: `d${day + 1}` }));

let told: unknown[];
beforeEach(() => {
  told = [];
});
const listening = { onShow: () => told.push('show'), onClose: () => told.push('close') };
const pressBeside = () => userEvent.click(document.body, { position: { x: 190, y: 20 } });

/** Opens a menu whose anchor is 40 high and lies at this height, 15 from the window's right edge. */
async function open(menu: (anchor: StyleProp<ViewStyle>) => React.ReactNode, top: number) {
  const view = await screen(
    <Provider>
      <View style={{ alignItems: 'flex-end', paddingTop: top, paddingRight: 15 }}>
        {menu({ height: 40, width: 60 })}
      </View>
    </Provider>,
  );
  await view.getByText('菜单').click();
  await expect.poll(() => told).toEqual(['show']);
  return view;
}

const dropMenu = (props: Partial<DropMenuProps<string>>, top = 300) =>
  open(
    style => (
      <DropMenu
        data={orders}
        style={style}
        onClick={(entry, index) => told.push([entry, index])}
        {...listening}
        {...props}
      >
        <Text>菜单</Text>
      </DropMenu>
    ),
    top,
  );

test.each([
  { top: 600, opens: 'below' },
  { top: 640, opens: 'above' },
  { top: 300, position: 'up', opens: 'above' },
  { top: 100, position: 'up', opens: 'below' },
  { top: 300, align: 'left', itemWidth: 70, opens: 'below' },
] as const)('a menu opens where it has room, %o', async ({ top, opens, ...props }) => {
  const view = await dropMenu(props, top);
  const entry = (text: string) =>
    view.getByText(text).element().parentElement?.parentElement?.getBoundingClientRect() as DOMRect;
  await expect.element(view.getByText('待签收')).toBeVisible();
  // Its triangle and the inner space lie between the anchor and the nearest entry.
  if (opens === 'below') expect(entry('全部').top).toBe(top + 40 + 12);
  else expect(entry('已签收').bottom).toBe(top - 12);
  const { left, right, height } = entry('待签收');
  expect(height).toBe(44);
  if (props.align) expect([left, right]).toEqual([300, 370]);
  else expect(right).toBe(360);
});

test('a menu that is too large for its place turns round and scrolls', async () => {
  const data = Array.from({ length: 30 }, (_, day) => `${day + 1} 日`);
  const view = await dropMenu({ data, align: 'left', itemWidth: 200, maxHeight: 2000 }, 500);
  const first = view.getByText('1 日', { exact: true });
  await expect.element(first).toBeVisible();
  const { top, right } = first.element().closest('[tabindex]')?.getBoundingClientRect() ?? {};
  expect([top, right]).toEqual([2, 360]);
  await view.getByText('30 日').click();
  expect(told).toEqual(['show', ['30 日', 29], 'close']);
});

test('an entry is told before the end of the menu; a press beside it and the back key only close it', async () => {
  const view = await dropMenu({});
  await view.getByText('待签收').click();
  expect(told.splice(0)).toEqual(['show', ['待签收', 1], 'close']);
  await expect.element(view.getByText('待签收')).not.toBeInTheDocument();
  for (const leave of [pressBeside, pressBack]) {
    await view.getByText('菜单').click();
    await expect.element(view.getByText('待签收')).toBeVisible();
    await leave();
    expect(told.splice(0)).toEqual(['show', 'close']);
    await expect.element(view.getByText('待签收')).not.toBeInTheDocument();
  }
});

const dropDownList = <Entry extends string | { label: string; key: string }>(
  props: DropDownListProps<Entry>,
  top = 300,
) =>
  open(
    style => (
      <DropDownList
        style={style}
        onItemPress={(entry, index) => told.push([entry, index])}
        {...listening}
        {...props}
      >
        <Text>菜单</Text>
      </DropDownList>
    ),
    top,
  );

test('a long list scrolls in what the window has left, with the chosen record ticked', async () => {
  const view = await dropDownList({ data: days, value: 'd2' }, 500);
  const chosen = view.getByText('2 日', { exact: true });
  await expect.element(chosen).toHaveStyle({ fontWeight: '700' });
  await expect.poll(() => chosen.element().getBoundingClientRect().y).toBeGreaterThan(540 + 46);
  await expect.element(view.getByRole('img')).toBeVisible();
  await view.getByText('12 日').click();
  expect(told).toEqual(['show', [days[11], 11], 'close']);
  await expect.element(chosen).not.toBeInTheDocument();
});

test('a list of texts knows the chosen one by its place; a press above it closes it', async () => {
  const view = await dropDownList({ data: orders, value: 0, showAnime: false, showIconOnChose: false });
  await expect.element(view.getByText('全部')).toHaveStyle({ fontWeight: '700' });
  await expect.element(view.getByRole('img')).not.toBeInTheDocument();
  await pressBeside();
  expect(told).toEqual(['show', 'close']);
  await expect.element(view.getByText('全部')).not.toBeInTheDocument();
});
