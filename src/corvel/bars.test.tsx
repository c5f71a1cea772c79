/*
 * Checks the title bar, floating button, tab bar and badge in a real page, by what they draw and
 * which handlers they call. Handlers made by `tell` write into the shared list `told`, so one
 * comparison proves both which of them ran and in what order. The list is emptied before each
 * test.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Badge, type BadgeProps } from './Badge';
import { FloatingButton } from './FloatingButton';
import { NavBar } from './NavBar';
import { Tabbar, TabbarItem } from './Tabbar';

let told: unknown[];
beforeEach(() => {
  told = [];
});
/**
 * Makes a handler that notes its word when called; `void` drops the number that `push` returns.
 */
const tell = (what: string) => () => void told.push(what);

// White gives dark writing in its long and short form and in either letter case; the green gives
// white writing.
test.for([
  ['#ffffff', '#262626'],
  ['#FFF', '#262626'],
  ['#15BB5C', '#FFFFFF'],
])('on %s a title bar writes in %s', async ([bgColor, color]) => {
  const view = await screen(<NavBar title="取货任务" bgColor={bgColor} leftArrow />);
  await expect.element(view.getByText('取货任务')).toHaveStyle({ color });
  // The arrow takes the same colour as the title.
  expect(document.querySelector('svg')).toHaveAttribute('fill', color);
});

test('a title bar reports presses on its areas, cuts long titles and takes elements only', async () => {
  const view = await screen(
    <View testID="bars">
      <NavBar
        title="一二三四五六七八九十甲乙"
        leftArrow
        leftSlot="no element"
        rightSlot={<Text>more</Text>}
        onPressLeft={tell('left')}
        onPressTitle={tell('title')}
        onPressRight={tell('right')}
      />
      <NavBar title="一二三四五六七八九十甲" />
    </View>,
  );
  // Twelve characters are cut to ten and three dots, while eleven stay whole. The anchored pattern
  // also proves that the string given as `leftSlot` isn't drawn.
  await expect
    .element(view.getByTestId('bars'))
    .toHaveTextContent(/^一二三四五六七八九十\.\.\.more一二三四五六七八九十甲$/);
  // A given `leftSlot` displaces the arrow even when it can't be drawn itself.
  expect(document.querySelector('svg')).toBeNull();
  await view.getByText('more').click();
  await view.getByText('...').click();
  // Nothing is drawn in this area, so it is pressed at a point near its edge.
  await view
    .getByTestId('left')
    .first()
    .click({ position: { x: 2, y: 20 } });
  expect(told).toEqual(['right', 'title', 'left']);
});

test('a floating button shows three characters and takes presses', async () => {
  const view = await screen(
    <>
      <FloatingButton type="light" text="回到顶部" onPress={tell('light')} />
      <FloatingButton text="none" />
    </>,
  );
  await view.getByText('回到顶', { exact: true }).click();
  expect(view.getByText('none').query()).toBeNull();
  expect(told).toEqual(['light']);
});

/**
 * The bar shows the page its owner passes. Without `follow` a press is reported but `value` stays
 * at home, so the marked item must not move.
 */
function Bar({ follow }: { follow: boolean }) {
  const [page, setPage] = useState('home');
  return (
    <Tabbar
      value={page}
      activeColor="red"
      onChange={name => {
        told.push(name);
        if (follow) setPage(name);
      }}
    >
      <TabbarItem name="home" icon={active => <Text>{String(active)}</Text>}>
        Home
      </TabbarItem>
      <TabbarItem name="orders" icon="icon_file_outlined" onPress={tell('item')}>
        Orders
      </TabbarItem>
    </Tabbar>
  );
}

test.each([true, false])('a tab bar reports a press; whether its owner follows: %s', async follow => {
  const view = await screen(<Bar follow={follow} />);
  await expect.element(view.getByText('Home')).toHaveStyle({ color: 'red' });
  await view.getByText('Orders').click();
  // The item's own handler runs before the bar's `onChange`.
  expect(told).toEqual(['item', 'orders']);
  await expect.element(view.getByText('Orders')).toHaveStyle({ color: follow ? 'red' : '#8C8C8C' });
  // The home icon prints whether it is active: false once the owner has followed to orders, true
  // if he has not.
  await expect.element(view.getByText(String(!follow))).toBeVisible();
});

// The last entry is the exact width, or undefined where the text makes the badge wider than 16. No
// text or an empty one gives a dot of 8, but the number 0 is shown. A cap applies only when given:
// 120 with 99 becomes 99+, without it stays 120.
test.for<[BadgeProps, string, number | undefined]>([
  [{}, '', 8],
  [{ text: '' }, '', 8],
  [{ text: 0 }, '0', 16],
  [{ text: 5, overflowCount: 3 }, '3+', 16],
  [{ text: 120, overflowCount: 99 }, '99+', undefined],
  [{ text: 120 }, '120', undefined],
  [{ text: -1 }, '-1', undefined],
])('a badge with %j shows "%s"', async ([props, text, width]) => {
  // The parent has no width, so the badge can't owe its size to it.
  const view = await screen(
    <View testID="corner" style={{ width: 0 }}>
      <Badge {...props} />
    </View>,
  );
  await expect.element(view.getByTestId('corner')).toBeInTheDocument();
  const badge = view.getByTestId('corner').element().firstElementChild?.firstElementChild as HTMLElement;
  expect(badge).toHaveTextContent(text);
  if (width) expect(badge.offsetWidth).toBe(width);
  else expect(badge.offsetWidth).toBeGreaterThan(16);
  // `text` is the expected string here, so '0' counts as text and asks for the full height.
  expect(badge.offsetHeight).toBe(text ? 16 : 8);
});
