/*
 * Drives the pickers in a browser as a user would, by clicks, a drag and the back key, and checks
 * what they report. The cascade view is tested for choosing, asking for children and swiping; the
 * openers share one table of cases, and the sheet and the search for a first path have tests of
 * their own. The tests share one tree and three spies, whose calls are cleared before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type Locator, userEvent } from 'vitest/browser';
import { pressBack } from '#/platform/framework/backHandler';
import { drag, screen } from '#dev/testing';
import { KZModal } from '../KZModal';
import { Text } from '../primitives';
import { Provider } from '../theme/Provider';
import { DatePicker } from './DatePicker';
import { FlatPicker } from './FlatPicker';
import { type CascadeNode, getInitializedConfig } from './FlatPickerAdapter';
import { FlatPickerView, type FlatPickerViewProps } from './FlatPickerView';
import { Picker } from './Picker';

const nodes = (...labels: string[]): CascadeNode[] => labels.map(label => ({ label, value: label }));
/**
 * One node of each kind: with children at hand, with children to ask for, and a leaf.
 */
const data: CascadeNode[] = [
  { label: '商品问题', value: 1, children: nodes('变质', '破损') },
  { label: '其他', value: 2, needQuery: true },
  ...nodes('天气原因'),
];

const onOk = vi.fn();
const onDismiss = vi.fn();
const onChange = vi.fn();
beforeEach(() => vi.clearAllMocks());

const draw = (picker: React.ReactNode) => screen(<Provider>{picker}</Provider>);
/**
 * The given props come last, so a test can replace the shared ones.
 */
const drawView = (props: FlatPickerViewProps) =>
  draw(<FlatPickerView data={data} onOk={onOk} onChange={onChange} {...props} />);
/**
 * Keeps the values of each call and leaves out the node objects.
 */
const paths = (report: typeof onChange) => report.mock.calls.map(([values]) => values);
const selected = (view: Locator, name: string) => view.getByRole('tab', { name, selected: true });

test('a choice goes down to a leaf, and a new one higher up drops what lay below', async () => {
  const view = await drawView({});
  // Nothing is chosen yet, so the button is disabled. `force` clicks it regardless, and the
  // exactly-once check at the end shows that this click reported nothing.
  await view.getByText('确定').click({ force: true });
  await view.getByText('商品问题').click();
  await expect.element(selected(view, '请选择')).toBeVisible();
  await view.getByText('破损').click();
  await expect.element(selected(view, '破损')).toBeVisible();
  // The label now stands in the tab and in the list; the list is drawn later, hence `last`. This
  // second press on the chosen leaf must add no fourth path below.
  await view.getByText('破损').last().click();

  await view.getByRole('tab', { name: '商品问题' }).click();
  await view.getByText('天气原因').click();
  await expect.element(view.getByRole('tab')).toHaveTextContent('天气原因');
  expect(paths(onChange)).toEqual([[1], [1, '破损'], ['天气原因']]);
  await view.getByText('确定').click();
  expect(onOk).toHaveBeenCalledExactlyOnceWith(['天气原因'], [data[2]]);
});

test('children are asked for when their node is chosen, again after a failure', async () => {
  // The first request fails and later ones succeed.
  const getQueryItems = vi
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue(nodes('临时改单'));
  const view = await drawView({ getQueryItems });
  const choose = (label: string) => view.getByText(label).last().click();
  await choose('其他');
  // Still visible after the rejection, because the page asks the model whether children are
  // missing, not whether a request is running.
  await expect.element(view.getByRole('progressbar')).toBeVisible();
  // Choosing the node moved on to the empty second level, so the way back to its option leads over
  // its tab.
  await view.getByRole('tab', { name: '其他' }).click();
  await choose('其他');
  await choose('临时改单');
  await choose('确定');
  expect(onOk).toHaveBeenCalledExactlyOnceWith([2, '临时改单'], [data[1], nodes('临时改单')[0]]);
  expect(getQueryItems.mock.calls).toEqual([[data[1]], [data[1]]]);
  // The answer is kept in the model's own map; the page's node is left as it was.
  expect(data[1].needQuery).toBe(true);
});

test('the tabs follow a swipe through the levels', async () => {
  const view = await drawView({ initialValue: [1, '变质'] });
  await expect.element(view.getByText('破损')).toBeInViewport({ ratio: 1 });
  // Starts from tab 1, where the leaf path opens, and settles on page 0.
  await drag(view.getByText('破损'), { x: 190 });
  await expect.element(selected(view, '商品问题')).toBeVisible();
  await expect.element(view.getByText('天气原因')).toBeInViewport();
});

// `reported` is the list of arguments that onOk should get. FlatPicker has `okEnable` and no
// choice, hence two empty lists.
test.each([
  {
    name: 'FlatPicker',
    picker: (
      <FlatPicker okEnable data={data} onOk={onOk}>
        <Text>open</Text>
      </FlatPicker>
    ),
    ok: '确定',
    reported: [[], []],
  },
  {
    name: 'Picker',
    picker: (
      <Picker cols={1} data={data} initialValue={[2]} {...{ onOk, onDismiss }}>
        <Text>open</Text>
      </Picker>
    ),
    ok: '完成',
    reported: [[2], [{ label: '其他', value: 2 }]],
  },
  {
    name: 'DatePicker',
    picker: (
      <DatePicker initialValue={new Date(2024, 4, 9)} {...{ onOk, onDismiss }}>
        <Text>open</Text>
      </DatePicker>
    ),
    ok: '完成',
    reported: [expect.any(Date)],
  },
])(
  'a $name is opened by its children and reports only what is confirmed',
  async ({ picker, ok, reported }) => {
    const view = await draw(picker);
    const closed = () => expect.element(view.getByText(ok)).not.toBeInTheDocument();
    await view.getByText('open').click();
    await expect.element(view.getByText(ok)).toBeVisible();
    // A point beside the sheet, so the press lands on the mask.
    await userEvent.click(document.body, { position: { x: 10, y: 100 } });
    await closed();
    await view.getByText('open').click();
    await expect.element(view.getByText(ok)).toBeVisible();
    pressBack();
    await closed();
    expect(onOk).not.toHaveBeenCalled();
    // Closing by mask or back key calls neither handler; the third opening below is the one that
    // confirms.
    expect(onDismiss).not.toHaveBeenCalled();

    await view.getByText('open').click();
    await view.getByText(ok).click();
    expect(onOk).toHaveBeenCalledExactlyOnceWith(...reported);
    await closed();
  },
);

test('the picker in a sheet gives a choice, or nothing when it is dismissed', async () => {
  const view = await draw(null);
  const ask = async (button: string) => {
    // Not awaited here: the promise settles only after the button below is pressed.
    const answer = KZModal.popupPicker({ data, cols: 1, title: '报缺原因' });
    await view.getByText(button).click();
    await expect.element(view.getByText('报缺原因')).not.toBeInTheDocument();
    return answer;
  };
  // Without an initial value the wheel rests on the first option, which is what gets confirmed.
  expect(await ask('完成')).toEqual([[1], [{ label: '商品问题', value: 1 }]]);
  expect(await ask('取消')).toBeUndefined();
});

test('the first whole path is found through children that must be asked for', async () => {
  const queryItems = vi
    .fn()
    .mockResolvedValue([{ label: '临时改单', value: 'a', children: nodes('早', '晚') }]);
  // The node that must be asked for comes first, so the path has to lead through it.
  const tree = [data[1], data[0]];
  const config = await getInitializedConfig(tree, queryItems);
  expect(config.value).toEqual([2, 'a', '早']);
  expect(config.valueItems.map(({ label }) => label)).toEqual(['其他', '临时改单', '早']);
  // The opened copies carry their children and `needQuery: false`, so a second run finds the same
  // path without another request.
  expect(await getInitializedConfig(config.data, queryItems)).toEqual(config);
  expect(queryItems).toHaveBeenCalledOnce();
  expect(tree[0]).toEqual({ label: '其他', value: 2, needQuery: true });
  expect(await getInitializedConfig([], queryItems)).toEqual({ data: [], value: [], valueItems: [] });
});
