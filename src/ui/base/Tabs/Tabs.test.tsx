/*
 * Runs `Tabs` in a real layout and checks positions, the active title and the reported indexes
 * after presses and swipes. `show` renders the same four tabs for the paged and the column tests
 * and collects each report in `changes`, while `box` and `active` read the outcome from the page.
 * The last test looks at how a badge overlaps its neighbour.
 */
import { Text, View } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { drag, screen } from '#dev/testing';
import { Tab } from './Tab';
import { Tabs, type TabsProps } from './Tabs';

let changes: number[];
beforeEach(() => {
  changes = [];
});

const names = ['取货', '配送', '签收', '结算'];

/** Four panes of 200 in a window of 400. */
const show = (props: TabsProps) =>
  screen(
    <Tabs {...props} onChange={index => changes.push(index)} style={{ height: 444 }}>
      {names.map(name => (
        <Tab key={name} title={name}>
          <View style={{ height: 200 }}>
            <Text>{`${name}单`}</Text>
          </View>
        </Tab>
      ))}
    </Tabs>,
  );
type Shown = Awaited<ReturnType<typeof show>>;

/**
 * `exact` matters because each pane's text begins with its title.
 */
const box = (view: Shown, text: string) =>
  view.getByText(text, { exact: true }).element().getBoundingClientRect();
/**
 * Tells the active tab by the colour of its title; -1 when no title has it.
 */
const active = (view: Shown) =>
  names.findIndex(name => {
    const title = view.getByText(name, { exact: true }).element();
    return getComputedStyle(title).color === 'rgb(21, 187, 92)';
  });

test('pages follow presses on titles and swipes, and the line lies under the active title', async () => {
  const view = await show({});
  await expect.poll(() => active(view)).toBe(0);
  await view.getByText('签收', { exact: true }).click();
  expect(active(view)).toBe(2);
  await expect.poll(() => box(view, '签收单').x).toBe(0);
  // Dragging to the right brings back the page before, from index 2 to 1.
  await drag(view.getByText('签收单'), { x: 250 });
  await expect.poll(() => active(view)).toBe(1);
  await expect.poll(() => box(view, '配送单').x).toBe(0);
  // The press is reported once: when the pager then settles on page 2, that index already counts
  // as reported.
  expect(changes).toEqual([2, 1]);

  const title = box(view, '配送');
  const line = document.querySelector('[style*="translateX"]') as HTMLElement;
  await expect.poll(() => Math.abs(line.getBoundingClientRect().x - title.x)).toBeLessThan(1);
});

test.each([{ animated: true }, { animated: false }])(
  'a column scrolls to the pressed pane, as far as it goes, %o',
  async ({ animated }) => {
    const view = await show({ panes: 'column', animated });
    const press = (name: string) => view.getByText(name, { exact: true }).click();
    await press('配送');
    await expect.poll(() => active(view)).toBe(1);
    // Needs no polling: this pane is selected only when the scroll has come to rest, or right
    // after a jump.
    expect(box(view, '配送单').y).toBeCloseTo(44, 0);
    await press('结算');
    // The column is 800 high and shows 400, so it scrolls by 400 at most. The last pane starts at
    // 600 and stops at 600 - 400 = 200 below the titles, which take 44.
    await expect.poll(() => box(view, '结算单').y).toBeCloseTo(244, 0);
    expect(active(view)).toBe(3);
    await press('签收');
    await expect.poll(() => active(view)).toBe(2);
    // Panes 2 and 3 share the resting place at 400. The wait leaves time for a late rest event,
    // which must not turn the choice back to 3.
    await new Promise(resolve => setTimeout(resolve, 300));
    expect(active(view)).toBe(2);
    expect(changes).toEqual([1, 3, 2]);
  },
);

test('a badge lies over the next title', async () => {
  const view = await screen(
    <Tabs type="capsule" style={{ width: 160 }}>
      <Tab title="取货" showBadge badgeText={1234567} />
      <Tab title="配送" />
    </Tabs>,
  );
  await expect.element(view.getByText('配送')).toBeVisible();
  const badge = view.getByText('1234567').element();
  const { right, top } = badge.getBoundingClientRect();
  expect(right).toBeGreaterThan(box(view, '配送').left);
  // Asks for the topmost element just inside the badge's right end, where it overlaps the next
  // title.
  expect(document.elementFromPoint(right - 2, top + 10)).toBe(badge);
});
