/*
 * Checks in a browser what the choice controls report after a run of presses, and what they show
 * when their owner changes the value. The tables give props, presses and the expected reports in
 * order, so a press that must stay silent shows up as a missing entry. The later tests use small
 * owner components, because they are about how state held by the page and state held by the
 * control meet.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { emit } from '#/platform/events';
import { screen } from '#dev/testing';
import { Form } from '.';
import type { CheckBoxItem, CheckBoxProps } from './CheckBox';

/**
 * Clicks one after another, as every report depends on the choice left by the click before. The
 * exact match keeps a short name from finding longer texts.
 */
const press = async (view: Awaited<ReturnType<typeof screen>>, ...names: string[]) => {
  for (const name of names) await view.getByText(name, { exact: true }).click();
};

const letters = ['A', 'B', 'C', 'D'];

// Each row presses D, B, D, at places 3, 1, 3. With `multi` that gives [3], then [1, 3] in
// ascending order, then [1]. In the third row D is chosen already and can't be taken back, so the
// first press reports nothing and two reports remain.
test.for([
  { props: { multi: true }, reports: [[3], [1, 3], [1]] },
  { props: {}, reports: [[3], [1], [3]] },
  { props: { defaultSelIndexs: [3], allowDeselected: false }, reports: [[1], [3]] },
  { props: { defaultSelIndexs: [3] }, reports: [[], [1], [3]] },
])('a selector with $props reports $reports', async ({ props, reports }) => {
  const told = vi.fn();
  const data = letters.map(name => ({ name }));
  const view = await screen(<Form.Selector {...props} data={data} labelKey="name" onPress={told} />);
  await press(view, 'D', 'B', 'D');
  // `flat` strips the list of arguments from each call. It also proves that `onPress` gets one
  // argument, since a second would appear as an extra entry.
  expect(told.mock.calls.flat()).toEqual(reports);
});

test('a remark stays when its choice is taken back, and speech without words changes nothing', async () => {
  const told = vi.fn();
  const data = [
    { key: 7, label: '其他', inputEnabled: true, placeHolder: '请说明' },
    { key: 8, label: '堵车', value: 'x' },
  ];
  const view = await screen(
    <Form.SelectorInput title="原因" data={data} defaultSelIndexs={[1]} multiEnabled onSelected={told} />,
  );
  const remark = view.getByPlaceholder('请说明');
  const jam = { key: 8, label: '堵车', value: 'x', desc: '', index: 1 };
  const other = (desc: string) => ({ key: 7, label: '其他', value: undefined, desc, index: 0 });
  // The default choice is reported without any press, so the test waits for that report before it
  // starts clicking.
  await expect.poll(() => told.mock.calls).toEqual([[[jam]]]);
  await press(view, '其他');
  await remark.fill('车坏了');
  // The answer follows the places in `data`: the remark has index 0 and comes first although it
  // was chosen second.
  expect(told.mock.lastCall).toEqual([[other('车坏了'), jam]]);
  // The event carries the key as the string '7' while the record has the number 7, and the two
  // must still match.
  emit('MicEmitter', { key: '7', text: '' });
  await expect.element(remark).toHaveValue('车坏了');
  emit('MicEmitter', { key: '7', text: '等了一小时' });
  await expect.element(remark).toHaveValue('等了一小时');
  await view.getByRole('checkbox', { name: '其他' }).click();
  expect(told.mock.lastCall).toEqual([[jam]]);
  await expect.element(remark).not.toBeInTheDocument();
  await press(view, '其他');
  await expect.element(remark).toHaveValue('等了一小时');
});

/** Holds the remark as pages do, only as long as its choice is chosen. */
function Reason() {
  const [text, setText] = useState<string | undefined>('车坏了');
  const other = { key: 7, label: '其他', inputEnabled: true, placeHolder: '请说明', textValue: text };
  // With the choice taken back the list is empty, `choice` is undefined and the text is dropped
  // here. The control then has to bring the remark back from its own memory.
  const take = ([choice]: { desc: string }[]) => setText(choice?.desc);
  return <Form.SelectorInput data={[other]} defaultSelIndexs={[0]} multiEnabled onSelected={take} />;
}

test('a remark that the form begins with is there again when its choice is', async () => {
  const view = await screen(<Reason />);
  const choice = view.getByRole('checkbox', { name: '其他' });
  await choice.click();
  await expect.element(view.getByPlaceholder('请说明')).not.toBeInTheDocument();
  await choice.click();
  await expect.element(view.getByPlaceholder('请说明')).toHaveValue('车坏了');
});

const reached = 'reached';

// Letters in the second column are pressed in turn, and plain strings are answered by their
// places. Unlike the selector, the order is that of choosing: B, A gives [1, 0]. A place in
// `singleValues` excludes the others both ways: A replaces [1, 2] with [0], and D then replaces it
// with [3]. With `allowDeselected` false the last choice left can't be removed, so the final B of
// ABAB is silent.
test.for<[Partial<CheckBoxProps<CheckBoxItem>>, string, unknown[]]>([
  [{}, 'BAB', [[1], [1, 0], [0]]],
  [{ singleValues: [0] }, 'BCAD', [[1], [1, 2], [0], [3]]],
  [{ multiple: false, maxSelectedNumber: 1 }, 'ABB', [[0], [1], []]],
  [{ maxSelectedNumber: 2 }, 'ABCA', [[0], [0, 1], reached, [1]]],
  [{ allowDeselected: false }, 'ABAB', [[0], [0, 1], [1]]],
  [{ allowDeselected: false, multiple: false }, 'AAB', [[0], [1]]],
])('a check box with %j answers %s', async ([props, names, answers]) => {
  const told = vi.fn();
  const view = await screen(
    <Form.CheckBox
      {...props}
      data={letters}
      onChange={({ value }) => told(value)}
      onReachMaxSelectedNumber={() => told(reached)}
    />,
  );
  await press(view, ...names);
  expect(told.mock.calls.flat()).toEqual(answers);
});

const named = letters.map(label => ({ label, value: label.toLowerCase() }));

/**
 * Ignores the reported value and steps in just for D, where it sets a choice that differs from the
 * press.
 */
function Owner({ onChange }: Pick<CheckBoxProps<CheckBoxItem>, 'onChange'>) {
  const [value, setValue] = useState(['a']);
  return (
    <Form.CheckBox
      data={named}
      value={value}
      onChange={change => {
        onChange?.(change);
        if (change.label === 'D') setValue(['c']);
      }}
      renderItem={({ item, isSelected }) => <Form.Card title={item.label} showTag={isSelected} />}
    />
  );
}

test('a check box shows the choice of its owner and reports the keys of records', async () => {
  const told = vi.fn();
  const view = await screen(<Owner onChange={told} />);
  // Reads the letters and asterisks in page order; an asterisk marks the chosen card whose letter
  // stands before it.
  const marks = () =>
    view
      .getByText(/^[A-D*]$/)
      .elements()
      .map(({ textContent }) => textContent);
  await press(view, 'B');
  expect(told.mock.lastCall).toEqual([{ item: named[1], value: ['a', 'b'], label: 'B', index: 1 }]);
  // B is marked although the owner's value is still ['a']: the control shows its own answer until
  // the owner passes a different one.
  await expect.poll(marks).toEqual(['A', '*', 'B', '*', 'C', 'D']);
  await press(view, 'D');
  await expect.poll(marks).toEqual(['A', 'B', 'C', '*', 'D']);
});
