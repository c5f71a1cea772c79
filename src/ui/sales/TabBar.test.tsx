/*
 * Renders a bar of three tabs and checks which content it shows, that a badge of 0 stays away, and
 * that a press reaches the pressed tab's handler alone.
 */
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { TabBar } from './TabBar';

test.each([
  ['the first tab when none is selected', [], '内容0'],
  ['the last of the selected tabs', [1, 2], '内容2'],
])('the bar shows the content of %s, and that alone', async (_, selected, shown) => {
  const onPress = vi.fn();
  const view = await screen(
    <TabBar>
      {['首页', '商户', '我的'].map((title, index) => (
        <TabBar.Item
          key={title}
          title={title}
          badge={index === 1 ? 12 : 0}
          selected={selected.includes(index)}
          onPress={() => onPress(title)}
        >
          <Text>{`内容${index}`}</Text>
        </TabBar.Item>
      ))}
    </TabBar>,
  );
  // Matches a part of the text, so a second content on the screen would match as well.
  await expect.element(view.getByText('内容')).toHaveTextContent(shown);
  await expect.element(view.getByText('12')).toBeVisible();
  // Exact, because "内容0" holds a 0 too.
  await expect.element(view.getByText('0', { exact: true })).not.toBeInTheDocument();
  await view.getByText('商户').click();
  expect(onPress).toHaveBeenCalledExactlyOnceWith('商户');
});
