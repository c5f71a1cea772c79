/*
 * Draws form rows and base kit controls under the dark theme, and compares the computed styles
 * with that theme's values. This shows both what a row displays for its label, mark and value, and
 * that names such as `$primary_color` arrive as real colours.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Provider } from '../theme/Provider';
import { themes } from '../theme/sets';
import { SearchBar } from './bars';
import { Cell } from './cells';
import { ListItem } from './ListItem';

const { $text_color_secondary, $warning_color } = themes.dark;

test('a form row marks what is required and asks for a missing value', async () => {
  const press = vi.fn();
  const view = await screen(
    <Provider value={{ theme: themes.dark }}>
      <ListItem prefix="请假类型" placehold="请选择请假类型" required clickable onPress={press} />
      <ListItem
        title="开始时间"
        prefix="时间"
        value={0}
        placehold="请选择"
        styles={{ valueText: { fontSize: 20 } }}
      />
    </Provider>,
  );
  // Both rows have a mark: the one that isn't required is transparent but keeps its room.
  const marks = view.getByText('*');
  await expect.element(marks.first()).toHaveStyle({ color: $warning_color });
  await expect.element(marks.last()).toHaveStyle({ color: 'rgba(0, 0, 0, 0)' });
  // Zero counts as a value, so the placeholder stays away. The size comes from the override, the
  // colour from the row's own styles.
  await expect.element(view.getByText('0')).toHaveStyle({ fontSize: '20px', color: $text_color_secondary });
  // With both given, `title` is the label and `prefix` isn't drawn.
  await expect.element(view.getByText('时间', { exact: true })).not.toBeInTheDocument();
  const missing = view.getByText('请选择请假类型');
  await expect.element(missing).toHaveStyle({ color: $text_color_secondary });
  await missing.click();
  expect(press).toHaveBeenCalledOnce();
});

test('controls of the base kit take theme values', async () => {
  const view = await screen(
    <Provider value={{ theme: themes.dark }}>
      <Cell title="余额" rightIcon="icon_right_outlined" rightIconColor="$text_color_sub" />
      <SearchBar rightText="取消" showRightTextButton style={{ backgroundColor: '$primary_color' }} />
    </Provider>,
  );
  const cancel = view.getByText('取消');
  await expect.element(cancel).toBeVisible();
  // The style lands on the bar's box, two levels above the text.
  expect(cancel.element().parentElement?.parentElement).toHaveStyle({
    backgroundColor: themes.dark.$primary_color,
  });
  expect(document.querySelector('svg')).toHaveStyle({ fill: themes.dark.$text_color_sub });
});
