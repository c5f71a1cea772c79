/*
 * Presses, drags and redraws tab bars in a real page, and checks the marked tab, the place of its
 * line and the order of the callbacks. `Page` leaves the choice to the bar unless a test passes
 * `activeTab`, while `Owner` keeps it in its own state and learns of it late. Both can redraw
 * without changing their tab, which shows whose choice counts. The callbacks write to `told`,
 * which starts empty for each test.
 */
import { createRef, useReducer, useState } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { drag, screen } from '#dev/testing';
import { Tabs, type TabsProps } from './Tabs';
import type { TabsHandle } from './types';

/**
 * Eight tabs of 75 need 600, more than the window's 375, so this bar has something to scroll.
 */
const goods = ['全部', '蔬菜', '水果', '肉禽蛋', '米面', '调料', '酒水', '日用'];

/**
 * One list for all three callbacks, so that their order can be checked too.
 */
let told: string[];
beforeEach(() => {
  told = [];
});
const listening = {
  onPress: (tab: string) => told.push(`press ${tab}`),
  onChange: (tab: string) => told.push(`change ${tab}`),
  onTabChangeAnimationEnd: (tab: string) => told.push(`end ${tab}`),
};

/** A page that can be made to draw itself again, as pages do for many reasons. */
function Page(props: TabsProps<string>) {
  // The count is not used; raising it is enough to make the page draw again.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  return (
    <>
      <Tabs tabs={goods} {...listening} {...props} />
      <Text onPress={redraw}>redraw</Text>
    </>
  );
}

type View = Awaited<ReturnType<typeof screen>>;
const tab = (view: View, name: string) => view.getByRole('tab', { name, exact: true });
const active = (view: View) => view.getByRole('tab', { selected: true });
const box = (view: View, name: string) => tab(view, name).element().getBoundingClientRect();
/** The line's place in the window. */
const line = (view: View) =>
  (view.getByRole('tab').last().element().nextElementSibling as Element).getBoundingClientRect();

test('a press moves the line and scrolls the tab into the middle', async () => {
  const view = await screen(<Page scrollEnable />);
  await expect.element(active(view)).toHaveTextContent('全部');
  // The line is 28 wide and centred in a tab of 75, so it starts at 23.5.
  await expect.poll(() => line(view).x).toBeCloseTo((75 - 28) / 2, 0);
  await tab(view, '肉禽蛋').click();
  await expect.poll(() => told).toEqual(['press 肉禽蛋', 'change 肉禽蛋', 'end 肉禽蛋']);
  // The fourth tab begins at 225. Scrolled by 75 it begins at 150, and its middle lies at 187.5,
  // half of the window.
  await expect.poll(() => box(view, '肉禽蛋').x).toBeCloseTo(150, 0);
  // The tab's 150 and the 23.5 beside the line.
  expect(line(view).x).toBeCloseTo(173.5, 0);
  await tab(view, '肉禽蛋').click();
  // Pressing the tab that is already active reports the press, but no change and no end of an
  // animation.
  expect(told).toEqual(['press 肉禽蛋', 'change 肉禽蛋', 'end 肉禽蛋', 'press 肉禽蛋']);
  await drag(tab(view, '肉禽蛋'), { x: -200 });
  // The drag asks for more than is left: 600 - 375 allows an offset of 225, where the last tab
  // ends at the window's edge.
  await expect.poll(() => box(view, '日用').right).toBeCloseTo(375, 0);
});

test('tabs that fit share the width; others keep still unless they may scroll', async () => {
  const view = await screen(
    <>
      <Tabs tabs={['今天', '本周', '本月']} />
      <Tabs tabs={goods} />
      <Tabs tabs={['按件', '按斤']} styles={{ tab: { width: 80 } }} />
    </>,
  );
  await expect.element(tab(view, '本月')).toBeVisible();
  // Three tabs share 375 evenly. A width from `styles` comes before this share, and eight tabs
  // that don't fit keep 75 each.
  expect(box(view, '今天').width).toBe(125);
  expect(box(view, '按斤').width).toBe(80);
  expect(box(view, '蔬菜').width).toBe(75);
  await drag(tab(view, '肉禽蛋'), { x: -200 });
  // Without `scrollEnable` the drag must leave the first tab at the edge, even though the later
  // ones are out of sight.
  expect(box(view, '全部').x).toBe(0);
});

test('without a tab from its page the bar keeps the chosen one through redraws', async () => {
  const view = await screen(<Page />);
  await tab(view, '水果').click();
  await expect.poll(() => told.at(-1)).toBe('end 水果');
  await view.getByText('redraw').click();
  await expect.element(active(view)).toHaveTextContent('水果');
});

function Owner() {
  // Starts at the second tab and changes when the animation ends, not at the press.
  const [activeTab, choose] = useState(1);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  return (
    <>
      <Tabs
        tabs={goods}
        activeTab={activeTab}
        onPress={redraw}
        onTabChangeAnimationEnd={(name, index) => {
          told.push(`end ${name}`);
          choose(index);
        }}
      />
      <Text onPress={() => choose(0)}>first</Text>
    </>
  );
}

test("the page's tab counts when it redraws, but not before it has heard of the user's choice", async () => {
  const view = await screen(<Owner />);
  await expect.element(active(view)).toHaveTextContent('蔬菜');
  await tab(view, '水果').click();
  await expect.element(active(view)).toHaveTextContent('水果');
  await expect.poll(() => told).toEqual(['end 水果']);
  await expect.element(active(view)).toHaveTextContent('水果');
  await view.getByText('first').click();
  // This time the change comes from the page: mark and line follow, but `told` gets no further
  // end.
  await expect.element(active(view)).toHaveTextContent('全部');
  await expect.poll(() => line(view).x).toBeCloseTo((75 - 28) / 2, 0);
  expect(told).toEqual(['end 水果']);
});

test('a page that keeps its old tab gets it back when it redraws', async () => {
  // This page passes 1 for good. The user's choice shows until the next redraw after the
  // animation, which then brings back the second tab.
  const view = await screen(<Page activeTab={1} />);
  await tab(view, '水果').click();
  await expect.poll(() => told.at(-1)).toBe('end 水果');
  await expect.element(active(view)).toHaveTextContent('水果');
  await view.getByText('redraw').click();
  await expect.element(active(view)).toHaveTextContent('蔬菜');
});

test.each([
  { type: undefined, underlineType: 'underLabel', underlineWidth: 0, autoWidth: true },
  { type: 'capsule' },
] as const)('the code can change the tab without a word, %o', async look => {
  const bar = createRef<TabsHandle>();
  const view = await screen(<Page {...look} ref={bar} />);
  await expect.element(active(view)).toHaveTextContent('全部');
  // Index 3 is the fourth tab. The same handle has to work for both looks of the bar.
  bar.current?.updateTab(3);
  await expect.element(active(view)).toHaveTextContent('肉禽蛋');
  expect(bar.current?.currentIndex()).toBe(3);
  // The capsules have no line to measure.
  if (!look.type) {
    const label = () => view.getByText('肉禽蛋').element().getBoundingClientRect();
    // With "underLabel" and a width of 0 the line takes the label's own place and width, not the
    // tab's.
    await expect.poll(() => line(view).x).toBeCloseTo(label().x, 0);
    expect(line(view).width).toBeCloseTo(label().width, 0);
  }
  // A change made through the handle reports neither press, change nor end.
  expect(told).toEqual([]);
});
