/*
 * Checks how `TagInput` shares one remark among its tags, and how `LabelTextInput` guards its
 * label and the common limit. `Remark` plays the owner that keeps the tag list, and `open` renders
 * it with a spy on `onAreaChange`. The tests then compare what the user sees, such as the counter,
 * with what the owner was last told.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { LabelTextInput } from './LabelTextInput';
import { type FormTag, TagInput, type TagInputProps } from './TagInput';

const tags: FormTag[] = [
  { key: 1, label: '车辆', default: true },
  { key: 2, label: '路线' },
  { key: 3, label: '天气' },
];

function Remark(props: TagInputProps) {
  const [data, setData] = useState<readonly FormTag[]>(tags);
  // The shortened list is stored before `done` reports the deletion as carried out.
  const remove: TagInputProps['onTagDelete'] = (_tag, _index, rest, done) => {
    setData(rest);
    done();
  };
  return <TagInput data={data} placeholder="备注" onTagDelete={remove} {...props} />;
}

async function open(props: TagInputProps = {}) {
  const told = vi.fn();
  const view = await screen(<Remark {...props} onAreaChange={told} />);
  // Cuts the last report down to pairs of key and text; undefined while nothing has been reported.
  const answer = () => told.mock.lastCall?.[0].map(({ key, value }: FormTag) => [key, value]);
  const tag = (name: string) => view.getByRole('checkbox', { name });
  return { view, told, answer, tag, free: view.getByPlaceholder('备注') };
}

test('what was written freely moves into the first tag, and goes with it', async () => {
  const { view, answer, tag, free } = await open();
  await free.fill('漏油');
  expect(answer()).toEqual([['single_key', '漏油']]);
  await expect.element(view.getByText('2/100')).toBeVisible();

  // The tag pressed first gets the free text, although the other one comes first in the list and
  // is marked `default`. The report follows the order of pressing.
  await tag('路线').click();
  await tag('车辆').click();
  expect(answer()).toEqual([
    [2, '漏油'],
    [1, ''],
  ]);
  await expect.element(free).not.toBeInTheDocument();
  await userEvent.type(view.getByRole('textbox').nth(1), '旧');
  expect(answer()).toEqual([
    [2, '漏油'],
    [1, '旧'],
  ]);
  // The counter adds up the texts: two characters and one make 3.
  await expect.element(view.getByText('3/100')).toBeVisible();

  await tag('路线').click();
  await tag('车辆').click();
  expect(answer()).toEqual([]);
  await expect.element(free).toHaveValue('');
  // The component must not write texts or choices into the tags that it was handed.
  expect(tags[0]).toEqual({ key: 1, label: '车辆', default: true });
});

test('a deleted tag takes its text along, and the others stay chosen', async () => {
  const defaultData = [
    { key: 2, label: '路线', value: '远', selected: true },
    { key: 3, label: '天气', value: '雨', selected: true },
  ];
  const { view, told, tag } = await open({ defaultData });
  await expect.element(view.getByText('2/100')).toBeVisible();
  await view.getByLabelText('删除').first().click();
  await expect.element(view.getByText('1/100')).toBeVisible();
  await expect.element(tag('天气')).toBeChecked();
  // The `default` mark doesn't make this tag chosen, neither at the start nor after the deletion.
  await expect.element(tag('车辆')).not.toBeChecked();
  expect(told).not.toHaveBeenCalled();
});

test('a labelled text keeps to the common limit and is removed by deleting into its label', async () => {
  const change = vi.fn();
  const remove = vi.fn();
  // The other text uses 97 of 100, which leaves 3 characters for this one.
  const area = [{ key: 1 }, { key: 2, value: 'x'.repeat(97) }];
  const view = await screen(
    <LabelTextInput
      label="天气"
      area={area}
      keyIndex={1}
      maxTotal={100}
      onChangeText={change}
      onDelete={remove}
    />,
  );
  const field = view.getByRole('textbox');
  // A press on the label puts the cursor in front of the blanks that keep its place.
  await field.click();
  await userEvent.keyboard('{Home}大雨大风');
  // The fourth character would exceed the 3 that are left and is refused. The blanks of the label
  // are not part of the text.
  expect(change.mock.lastCall).toEqual(['大雨大']);
  await userEvent.keyboard('{Home}{Backspace}');
  expect(change.mock.lastCall).toEqual(['大雨大']);
  // Three deletions empty the text, but the field stays.
  await userEvent.keyboard('{End}{Backspace}{Backspace}{Backspace}');
  expect(change.mock.lastCall).toEqual(['']);
  expect(remove).not.toHaveBeenCalled();
  // With the text already empty, this deletes one of the label's blanks, which removes the input.
  await userEvent.keyboard('{Backspace}');
  expect(remove).toHaveBeenCalledOnce();
  await expect.element(field).not.toBeInTheDocument();
});
