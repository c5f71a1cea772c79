/*
 * Renders the form controls of the sales kit and checks their reports and layout. The small
 * components `Reason`, `Phone` and `Search` play the owner that keeps a control's value in state,
 * where a test needs the value to come back; elsewhere the value stays fixed whatever is reported.
 * `report` is shared by the tests and reset before each of them, so calls can be counted from
 * zero.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Button } from './Button';
import { Card } from './Card';
import { Checkbox } from './Checkbox';
import { Form } from './Form';
import { InputItem } from './InputItem';
import { List } from './List';
import { SearchBar } from './searchBars/SearchBar';
import { Tab } from './Tab';

const { Item } = List;
const { Brief } = Item;
const report = vi.fn();
beforeEach(() => vi.resetAllMocks());

test('a press adds to several choices or takes one back', async () => {
  const view = await screen(
    <Checkbox multiple value={[1]} onChange={report}>
      <Checkbox.Item label="一" value={1} />
      {null}
      <Checkbox.Item label="二" value={2} />
      <Checkbox.Item label="三" value="1" />
      <Checkbox.Item label="四" value={4} disabled />
    </Checkbox>,
  );
  const chips = view.getByRole('checkbox');
  await expect.element(chips.first()).toBeVisible();
  // 三 stays unchecked although its value is the text '1': chosen values are compared strictly with
  // the number 1. The `null` among the children is skipped.
  expect(chips.elements().map(chip => chip.getAttribute('aria-checked'))).toEqual([
    'true',
    'false',
    'false',
    'false',
  ]);
  expect(chips.last().element().clientWidth).toBe(chips.first().element().clientWidth);
  await view.getByText('二').click();
  expect(report).toHaveBeenLastCalledWith([1, 2], { label: '二', value: 2, checked: true });
  await view.getByText('一').click();
  // The list is empty and not [2], because the owner never took over [1, 2]: each press starts
  // from the `value` given, which is still [1].
  expect(report).toHaveBeenLastCalledWith([], { label: '一', value: 1, checked: false });
  // `force` skips the wait for an enabled element, which would never end for this one.
  await view.getByText('四').click({ force: true });
  expect(report).toHaveBeenCalledTimes(2);
});

function Reason() {
  const [reason, setReason] = useState('b');
  // Called while rendering, so it records the value of each render, the first included: 'b', then
  // 'a', then '' once the choice is taken back.
  report(reason);
  return (
    <Checkbox value={reason} onChange={setReason}>
      <Checkbox.Item label="投诉" value="a" />
      <Checkbox.Item label="收款" value="b" />
    </Checkbox>
  );
}

test('of single choices the last one counts, and a second press takes it back', async () => {
  const view = await screen(<Reason />);
  await view.getByText('投诉').click();
  await view.getByText('投诉').click();
  expect(report.mock.calls.flat()).toEqual(['b', 'a', '']);
});

function Phone() {
  const [text, setText] = useState<string | null>(null);
  // The owner keeps the grouped text and hands that back as `value`; the bare digits come as the
  // second argument.
  const change = (shown: string, digits: string) => {
    setText(shown);
    report(shown, digits);
  };
  return (
    <InputItem type="phone" maxLength={11} value={text} onChange={change} clear>
      手机号
    </InputItem>
  );
}

test('a phone number is grouped while it is typed, and the icon clears it', async () => {
  const view = await screen(<Phone />);
  await view.getByRole('textbox').fill('13800138000');
  // `maxLength` counts digits, not characters: the grouped text has 13 characters, yet none of the
  // 11 digits is cut off.
  expect(report).toHaveBeenLastCalledWith('138 0013 8000', '13800138000');
  await expect.element(view.getByRole('textbox')).toHaveValue('138 0013 8000');
  await view.getByLabelText('清除').click();
  expect(report).toHaveBeenLastCalledWith('', '');
});

test('a row that is chosen elsewhere shows its hint and is pressed as a whole', async () => {
  const view = await screen(
    <>
      <InputItem editable={false} value="" placeholder="请选择" onPress={report}>
        城市
      </InputItem>
      <InputItem value={0} />
    </>,
  );
  await view.getByText('请选择').click();
  await view.getByText('城市').click();
  expect(report).toHaveBeenCalledTimes(2);
  // Only one text box is found, so the row that isn't editable has none. The number 0 is shown,
  // not taken for empty.
  await expect.element(view.getByRole('textbox')).toHaveValue('0');
});

function Search() {
  const [value, setValue] = useState('大米');
  const [typed, setTyped] = useState('');
  // What is typed goes to `typed` and not back into `value`. Each change therefore renders the bar
  // again with the old 大米, which must not overwrite the field.
  return (
    <>
      <SearchBar value={value} onChange={setTyped} onSubmit={report} />
      <Text onPress={() => setValue('食用油')}>{`历史：食用油，不是${typed}`}</Text>
    </>
  );
}

test('a search field keeps what is typed until its owner gives it another text', async () => {
  const view = await screen(<Search />);
  const field = view.getByRole('textbox');
  await field.fill('面粉');
  await expect.element(field).toHaveValue('面粉');
  // The event has to bubble, as React listens at the root and not on the field itself.
  field.element().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  expect(report).toHaveBeenLastCalledWith('面粉');
  // The text can be found only if `onChange` has brought 面粉 to the owner.
  await view.getByText('历史：食用油，不是面粉').click();
  await expect.element(field).toHaveValue('食用油');
});

test('a row cuts its texts to one line, puts those of an element one under the other and takes one press', async () => {
  const long = '沈阳市和平区南京北街206号附近的农贸市场二楼东侧第三个门';
  const view = await screen(
    <List>
      <Item extra={long} onClick={report} onPress={() => report('second')}>
        门店地址
      </Item>
      <Item autoHeight={[0]} extra={<Text>{['下单 3 次', '退货 1 次']}</Text>}>
        张建国
        <Brief>老客户</Brief>
      </Item>
    </List>,
  );
  await view.getByText('门店地址').click();
  // With both handlers given only `onClick` runs, and it gets no event.
  expect(report).toHaveBeenCalledExactlyOnceWith();
  const place = (text: string) => view.getByText(text).element().getBoundingClientRect();
  // The short title surely takes one line, so an equal height means that the long address was cut
  // and not wrapped.
  expect(place(long).height).toBe(place('门店地址').height);
  expect(place(long).left).toBeGreaterThan(place('门店地址').right);
  expect(place('退货 1 次').top).toBeGreaterThanOrEqual(place('下单 3 次').bottom);
  expect(place('老客户').top).toBeGreaterThanOrEqual(place('张建国').bottom);
});

test('a card hands its styles to its header; tabs report the first press on another one; a button can sleep', async () => {
  const items = [{ label: '全部' }, { label: '已完成' }];
  const click = vi.fn();
  const view = await screen(
    <Card styles={{ headerContent: { color: 'rgb(1, 2, 3)' } }}>
      <Card.Header title="赔偿信息" />
      <Tab items={items} onTabClick={click} onChange={report} />
      <Button disabled onPress={report}>
        提交
      </Button>
    </Card>,
  );
  await expect.element(view.getByText('赔偿信息')).toHaveStyle({ color: 'rgb(1, 2, 3)' });
  // Two presses on the same tab: `onTabClick` hears both, `onChange` only the first, since by the
  // second the tab is already chosen.
  for (const _ of items) await view.getByText('已完成').click();
  await view.getByText('提交').click({ force: true });
  expect(click).toHaveBeenCalledTimes(2);
  // This covers the disabled button too, which would have added a call to the same mock.
  expect(report).toHaveBeenCalledExactlyOnceWith(items[1], 1);
});

test('where choices stay, a press on a chosen one changes nothing, also beside others', async () => {
  const view = await screen(
    <Form.CheckBox
      data={['早', '晚']}
      value={[0]}
      allowDeselected={false}
      onChange={({ value }) => report(value)}
    />,
  );
  await view.getByText('晚').click();
  await view.getByText('早').click();
  // Values are places in `data`: 晚 adds 1 to [0], and the press on 早 reports nothing at all, not
  // even the unchanged list.
  expect(report.mock.calls).toEqual([[[0, 1]]]);
});
