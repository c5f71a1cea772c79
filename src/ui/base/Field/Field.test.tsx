/*
 * Checks in a browser which texts a field shows for various props, how its height follows its
 * lines, and how an error looks. The first test compares the text of the whole page, so a part
 * that is missing, doubled or out of order fails it.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { WithTheme } from '../theme';
import { Field, type FieldProps } from './Field';

const slot = (text: string) => () => <Text>{text}</Text>;

// The expected string joins the texts in page order. A textarea's own value is part of it, and 5/3
// shows that the count is not capped at the limit.
test.for<[FieldProps, string]>([
  [{ title: '姓名', subTitle: '必填', require: true, errorText: '太短' }, '姓名*必填太短'],
  [{ errorText: '太短', renderPrefix: slot('前'), title: '姓名', renderSuffix: slot('后') }, '前太短后'],
  [{ type: 'textarea', title: '备注', subTitle: '选填', errorText: '太短', maxLength: 10 }, '备注太短0/10'],
  [{ type: 'textarea', errorText: '太短', renderPrefix: slot('前'), renderSuffix: slot('后') }, ''],
  [{ type: 'textarea', value: '超过了上限', maxLength: 3 }, '超过了上限5/3'],
  [{ type: 'textarea', maxLength: 3, showLimit: false }, ''],
])('a field with %j shows "%s"', async ([props, text]) => {
  const view = await screen(
    <View testID="page">
      <Field {...props} />
    </View>,
  );
  await expect.element(view.getByRole('textbox')).toBeVisible();
  expect(view.getByTestId('page').element().textContent).toBe(text);
});

function Note() {
  const [text, setText] = useState('一行');
  return <Field title="地址" mutiline value={text} onChange={setText} />;
}

test('a text of several lines is shown whole', async () => {
  const view = await screen(<Note />);
  const field = view.getByRole('textbox');
  const height = () => field.element().clientHeight;
  // Retried until the field exists; the height of a single line is then the measure for two.
  const line = await vi.waitFor(height);
  await field.fill('浦东新区张江路三百号二楼，从东门进入后左转到底');
  expect(height()).toBe(2 * line);
  expect(field.element().scrollHeight).toBe(height());
});

test('an error colours the text, also of a disabled field', async () => {
  // The inner styles name an unrelated key, so the error colour has to survive being merged with
  // them.
  const view = await screen(
    <WithTheme value={{ error_color: 'rgb(1, 2, 3)' }}>
      <Field value="abc" error disabled inputInnerStyles={{ searchIconWrapper: {} }} />
    </WithTheme>,
  );
  const field = view.getByRole('textbox');
  await expect.element(field).toHaveStyle({ color: 'rgb(1, 2, 3)' });
  await expect.element(field).toHaveAttribute('readonly');
});
