/*
 * Scrolls and presses a real page of four sections and checks which tab is marked, where the
 * sections come to lie and which callbacks are told. `Page` builds the navigator, `show` waits
 * until its tabs are there and returns the helpers that the tests share. Callbacks write to `told`
 * and the handle lands in `navigator`; both belong to the test that is running.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { drag, screen } from '#dev/testing';
import { Navigator, type NavigatorHandle, type NavigatorProps } from './Navigator';

/**
 * Below the tabs the sections start at 0, 300, 700 and 1600, which are also the scroll offsets
 * that bring each one up to the bar. The last is too short to get there.
 */
const heights = { 商品: 300, 评价: 400, 详情: 900, 推荐: 100 };
const names = Object.keys(heights);

let told: string[];
let navigator: NavigatorHandle;
beforeEach(() => {
  told = [];
});

/** The first section can grow, as sections do when their data arrive. */
function Page(props: NavigatorProps) {
  // Pressing any section's text sets this to 200, which makes the first section 500 high instead
  // of 300.
  const [more, grow] = useState(0);
  return (
    <Navigator
      testID="page"
      onPress={({ label }) => told.push(`press ${label}`)}
      onChange={({ label }) => told.push(`change ${label}`)}
      onRef={handle => {
        navigator = handle;
      }}
      {...props}
    >
      {Object.entries(heights).map(([label, height], index) => (
        <Navigator.Item key={label} label={label} style={{ height: height + (index ? 0 : more) }}>
          <Text onPress={() => grow(200)}>{`${label}的内容`}</Text>
        </Navigator.Item>
      ))}
      <Text>没有更多了</Text>
    </Navigator>
  );
}

async function show(props: NavigatorProps = {}) {
  const view = await screen(<Page {...props} />);
  // One tab for each section; the closing text in `Page` is no `Navigator.Item` and gets none.
  await expect.poll(() => view.getByRole('tab').elements().length).toBe(names.length);
  const page = view.getByTestId('page').element();
  // Measured from the top of the window, so a section right under the 44 high bar gives 44.
  const topOf = (name: string) => view.getByText(`${name}的内容`).element().getBoundingClientRect().top;
  const marks = (name: string) =>
    expect.element(view.getByRole('tab', { selected: true })).toHaveTextContent(name);
  const press = (name: string) => view.getByRole('tab', { name }).click();
  return { view, page, topOf, marks, press };
}

test('a press brings its section under the tabs, also after a section above it has grown', async () => {
  const { view, topOf, marks, press } = await show();
  await press('详情');
  await expect.poll(() => topOf('详情')).toBeCloseTo(44, 0);
  await marks('详情');
  expect(told).toEqual(['press 详情', 'change 详情']);
  await press('商品');
  await expect.poll(() => topOf('商品')).toBeCloseTo(44, 0);
  // Pushes the second section down by 200, so a position remembered from before would now be
  // wrong.
  await view.getByText('商品的内容').click();
  await press('评价');
  await expect.poll(() => topOf('评价')).toBeCloseTo(44, 0);
});

test('the marked tab follows the reader, but stays on a last section that is too short to come up', async () => {
  const { view, page, marks, press } = await show();
  // With the bar's 44 this looks at 343, one pixel before the second section begins at 344.
  page.scrollTop = 299;
  await marks('商品');
  // Its height may not have been measured at the first try.
  await expect
    .poll(() => {
      // Switching between 300 and 301 makes every try a real scroll; setting the same offset again
      // would raise no event.
      page.scrollTop = page.scrollTop === 300 ? 301 : 300;
      return view.getByRole('tab', { selected: true }).element().textContent;
    })
    .toBe('评价');
  // The last section never reaches the bar, so it is the end of the page that marks its tab.
  page.scrollTop = page.scrollHeight;
  await marks('推荐');
  page.scrollTop = 300;
  await marks('评价');
  // Scrolling moves the mark without calling `onPress` or `onChange`.
  expect(told).toEqual([]);
  await press('推荐');
  await expect.poll(() => page.scrollTop + page.clientHeight).toBeCloseTo(page.scrollHeight, 0);
  await marks('推荐');
  // The drag ends the state in which a pressed tab holds the mark, and leaves the end of the page,
  // so the section under the bar counts again.
  await drag(view.getByText('推荐的内容'), { y: 60 });
  await marks('详情');
});

test('a page opens at a section, and the code can go to another', async () => {
  const { topOf, marks } = await show({ initialTab: 2 });
  await expect.poll(() => topOf('详情')).toBeCloseTo(44, 0);
  // Opening at a section counts as a press, but not as a change.
  expect(told).toEqual(['press 详情']);
  navigator.updateTab(1);
  await expect.poll(() => topOf('评价')).toBeCloseTo(44, 0);
  await marks('评价');
  // The first two sections are 700 high together, so the third comes up to the bar. Unlike
  // `updateTab`, this adds no press to `told`.
  navigator.scrollTo({ y: 300 + 400 });
  await marks('详情');
  expect(told).toEqual(['press 详情', 'press 评价']);
});

test('floating tabs fade in, and leave the page usable before', async () => {
  const { view, page, topOf } = await show({ animationType: 'opacity' });
  // Multiplies the opacity of every element from the tab up to the page, since the fade is set on
  // a box around the tabs.
  const opacity = () => {
    let shown = 1;
    for (let at = view.getByRole('tab').first().element(); at !== page; at = at.parentElement as HTMLElement)
      shown *= Number(getComputedStyle(at).opacity);
    return shown;
  };
  // Finds what a finger would touch near the top edge; elements without pointer events are passed
  // over.
  const atTop = () => document.elementFromPoint(20, 8)?.textContent;
  // The tabs lie over the content and take no room, so the first section starts at 0 instead of
  // 44.
  expect([topOf('商品'), opacity(), atTop()]).toEqual([0, 0, '商品的内容']);
  page.scrollTop = 22;
  // 22 is half of the bar's height of 44; from 44 on the opacity stays at 1.
  await expect.poll(opacity).toBe(0.5);
  page.scrollTop = 100;
  await expect.poll(opacity).toBe(1);
  expect(view.getByRole('tab').first().element().getBoundingClientRect().top).toBe(0);
  expect(atTop()).not.toBe('商品的内容');
});

test('the header of a short page can scroll away', async () => {
  const view = await screen(
    <Navigator testID="page" animationType="scroll" header={<View style={{ height: 120 }} />}>
      <Navigator.Item label="商品" style={{ height: 200 }} />
    </Navigator>,
  );
  const bar = () => view.getByRole('tab').element().getBoundingClientRect().top;
  await expect.poll(bar).toBe(120);
  const page = view.getByTestId('page').element();
  // A section of 200 alone would not fill the page. The content is made as high as the page plus
  // the header, so exactly the header's 120 can scroll away.
  await expect.poll(() => page.scrollHeight - page.clientHeight).toBe(120);
  page.scrollTop = 120;
  await expect.poll(bar).toBe(0);
});
