import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { NavBar } from './NavBar';

test.for([
  ['#ffffff', '#262626'],
  ['#FFF', '#262626'],
  ['#15BB5C', '#FFFFFF'],
])('on %s a title bar writes in %s', async ([bgColor, color]) => {
  const view = await screen(<NavBar title="取货任务" bgColor={bgColor} leftArrow />);
  await expect.element(view.getByText('取货任务')).toHaveStyle({ color });
  expect(document.querySelector('svg')).toHaveAttribute('fill', color);
});

test('a title bar reports presses on its areas, cuts long titles and takes elements only', async () => {
  const press = vi.fn();
  const view = await screen(
    <View testID="bars">
      <NavBar
        title="一二三四五六七八九十甲乙"
        leftArrow
        leftSlot="no element"
        rightSlot={<Text>more</Text>}
        onPressLeft={() => press('left')}
        onPressTitle={() => press('title')}
        onPressRight={() => press('right')}
      />
      <NavBar title="一二三四五六七八九十甲" />
    </View>,
  );
  await expect
    .element(view.getByTestId('bars'))
    .toHaveTextContent(/^一二三四五六七八九十\.\.\.more一二三四五六七八九十甲$/);
  expect(document.querySelector('svg')).toBeNull();
  await view.getByText('more').click();
  await view.getByText('...').click();
  await view
    .getByTestId('left')
    .first()
    .click({ position: { x: 2, y: 20 } });
  expect(press.mock.calls.flat()).toEqual(['right', 'title', 'left']);
});
