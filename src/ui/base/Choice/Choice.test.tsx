/*
 * Mounts check boxes and radios in small components that own their state, presses them by their
 * text, and compares what the callbacks got with what the accessibility tree shows. `Basket` and
 * `Times` feed each reported value back into their group, so a later press builds on the one
 * before. The last test looks at the mark alone: where it stands, how wide it is, and when there
 * is none.
 */
import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Checkbox } from './Checkbox';
import { CheckboxGroup, type CheckboxGroupHandle } from './CheckboxGroup';
import { Radio } from './Radio';
import { RadioGroup } from './RadioGroup';

const goods = ['番茄', '黄瓜', '土豆'];

function Basket({ onChange }: { onChange: (names: string[]) => void }) {
  const [names, setNames] = useState(['番茄']);
  const [sold, setSold] = useState(false);
  const group = useRef<CheckboxGroupHandle>(null);
  // The report goes out and the same list becomes the group's value; without `setNames` the next
  // press would start from the old names.
  const change = (next: string[]) => {
    onChange(next);
    setNames(next);
  };
  return (
    <>
      <CheckboxGroup ref={group} value={names} onChange={change}>
        {goods.slice(Number(sold)).map(name => (
          <Checkbox key={name} name={name} disabled={name === '土豆'}>
            <Text>{name}</Text>
          </Checkbox>
        ))}
      </CheckboxGroup>
      <Text onPress={() => group.current?.toggleAll(true)}>全选</Text>
      <Text onPress={() => group.current?.toggleAll(false)}>清空</Text>
      <Text onPress={() => setSold(true)}>下架</Text>
    </>
  );
}

// Starting from 番茄, a press on 黄瓜 adds it and a press on 番茄 takes it away. Checking all includes
// the disabled 土豆. 下架 reports nothing but slices off the first of the goods, so the last 全选 gives
// two names.
test('a group reports the names of its checked boxes, and checks all that are there', async () => {
  const change = vi.fn();
  const view = await screen(<Basket onChange={change} />);
  const checked = () =>
    view
      .getByRole('checkbox', { checked: true })
      .elements()
      .map(box => box.textContent);
  for (const text of ['黄瓜', '番茄', '全选', '清空', '下架', '全选']) await view.getByText(text).click();
  // 土豆 is disabled, so the click has to be forced, and the list of calls below must not grow by
  // it.
  await view.getByText('土豆').click({ force: true });
  expect(change.mock.calls.map(([names]) => names.join())).toEqual([
    '番茄,黄瓜',
    '黄瓜',
    '番茄,黄瓜,土豆',
    '',
    '黄瓜,土豆',
  ]);
  await expect.poll(checked).toEqual(['黄瓜', '土豆']);
});

test('a box alone keeps its own state', async () => {
  const change = vi.fn();
  // `value` is set once and not changed by the test, so the switch to 否 comes from the box itself.
  const view = await screen(
    <Checkbox value onChange={change} icon={checked => <Text>{checked ? '是' : '否'}</Text>} position="right">
      <Text>同意</Text>
    </Checkbox>,
  );
  const box = view.getByRole('checkbox');
  await expect.element(box).toHaveTextContent('同意是');
  await box.click();
  await expect.element(box).toHaveTextContent('同意否');
  expect(change.mock.calls).toEqual([[false]]);
});

function Times({ onPress }: { onPress: () => void }) {
  const [time, setTime] = useState('上午');
  return (
    <RadioGroup value={time} onChange={setTime}>
      {['上午', '下午', '晚上'].map(name => (
        <Radio key={name} name={name} disabled={name === '晚上'} onPress={onPress}>
          <Text>{name}</Text>
        </Radio>
      ))}
    </RadioGroup>
  );
}

test('the pressed radio of a group is the active one', async () => {
  const press = vi.fn();
  const view = await screen(<Times onPress={press} />);
  const active = view.getByRole('radio', { checked: true });
  await expect.element(active).toHaveTextContent('上午');
  await view.getByText('下午').click();
  await expect.element(active).toHaveTextContent('下午');
  // A forced press on the disabled radio must neither move the mark nor call `onPress`, which
  // therefore counts one call, the one from 下午.
  await view.getByText('晚上').click({ force: true });
  await expect.element(active).toHaveTextContent('下午');
  expect(press).toHaveBeenCalledOnce();
});

test('a mark needs a type and a side, which a group gives', async () => {
  const view = await screen(
    <>
      <Radio name="">
        <Text>alone</Text>
      </Radio>
      <RadioGroup value="a" position="right" iconSize={20}>
        <Radio name="a">
          <Text>right</Text>
        </Radio>
        <Radio name="a" position="left" iconSize={30}>
          <Text>left</Text>
        </Radio>
      </RadioGroup>
    </>,
  );
  await expect.element(view.getByText('alone')).toBeVisible();
  // The children of a radio are read in drawing order. A mark has no text, so its width in pixels
  // takes its place in the list.
  const order = view
    .getByRole('radio')
    .elements()
    .map(radio => Array.from(radio.children, child => child.textContent || child.clientWidth));
  // The radio outside a group has no mark. The second takes side and size 20 from the group, and
  // the third overrides both with its own.
  expect(order).toEqual([['alone'], ['right', 20], [30, 'left']]);
});
