import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { SearchBar, type SearchBarProps } from './SearchBar';

test.for<[string, SearchBarProps, string]>([
  ['alone', {}, ''],
  ['with its right text', { showRightTextButton: true, rightSlot: [] }, '取消'],
  [
    'with slots',
    {
      showRightTextButton: true,
      leftSlot: <Text>城市</Text>,
      rightSlot: <Text>扫码</Text>,
    },
    '城市扫码',
  ],
])('a bar %s', async ([, props, text]) => {
  const view = await screen(
    <View testID="page">
      <SearchBar {...props} />
    </View>,
  );
  await expect.element(view.getByPlaceholder('请输入搜索关键词')).toBeVisible();
  expect(view.getByTestId('page').element().textContent).toBe(text);
});

test('a press on the right text leaves text and focus to the owner', async () => {
  const press = vi.fn();
  const view = await screen(
    <SearchBar defaultValue="番茄" showRightTextButton rightText="搜索" onPressRightTextButton={press} />,
  );
  const field = view.getByRole('textbox');
  await field.click();
  await view.getByText('搜索').click();
  expect(press.mock.calls).toEqual([[]]);
  await expect.element(field).toHaveFocus();
  await expect.element(field).toHaveValue('番茄');
});
