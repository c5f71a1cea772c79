import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Result } from './Result';
import { Col, Row } from './Row';
import { Tag, type TagProps } from './Tag';
import { WithTheme } from './theme';
import { WeekHeader } from './WeekHeader';

const box = (element: Element) => element.getBoundingClientRect();

test('columns share their row, with the gutter between their contents', async () => {
  const content = (name: string) => <View testID={name} style={{ height: 10 }} />;
  const view = await screen(
    <View style={{ width: 240 }}>
      <Row gutter={16}>
        <Col span={12}>{content('first')}</Col>
        <Col span={6} offset={6}>
          {content('second')}
        </Col>
      </Row>
    </View>,
  );
  await expect.poll(() => box(view.getByTestId('first').element())).toMatchObject({ x: 0, width: 112 });
  expect(box(view.getByTestId('second').element())).toMatchObject({ x: 192, width: 48 });
});

test('a result stands a little above the middle; its button is drawn only when wanted', async () => {
  const press = vi.fn();
  const draw = (showButton: boolean) => (
    <View style={{ height: 600 }}>
      <Result
        img={<View testID="picture" style={{ width: 40, height: 100 }} />}
        imgSource={{ uri: 'other.png' }}
        showButton={showButton}
        buttonText="返回"
        onButtonPress={press}
      />
    </View>
  );
  const plain = await screen(draw(false));
  await expect.element(plain.getByTestId('picture')).toBeVisible();
  // The middle of the 540 above the raise of a tenth.
  expect(box(plain.getByTestId('picture').element())).toMatchObject({ y: 220 });
  expect(plain.getByText('返回').query()).toBeNull();
  expect(document.querySelector('img')).toBeNull();

  const view = await screen(draw(true));
  await view.getByText('返回').click();
  expect(press).toHaveBeenCalledTimes(1);
});

test('the week begins on the chosen day', async () => {
  const view = await screen(<WeekHeader testID="week" firstDayOfWeek={1} />);
  await expect.element(view.getByTestId('week')).toHaveTextContent(/^一二三四五六日$/);
  await expect.element(view.getByTestId('weekLabel6')).toHaveTextContent('日');
});

test.for<[TagProps, object, string]>([
  [{}, { backgroundColor: '#FF0000', borderRadius: '2px' }, '#FFFFFF'],
  [
    { type: 'light', radius: 'full' },
    { backgroundColor: 'rgba(255, 0, 0, 0.2)', borderRadius: '10px' },
    '#FF0000',
  ],
  [{ type: 'plain', radius: 'right' }, { borderColor: '#FF0000', borderRadius: '0 10px 10px 0' }, '#FF0000'],
  [{ type: 'pure', radius: 6, width: 60 }, { borderRadius: '6px', width: '60px' }, '#8C8C8C'],
])('a tag with %j follows the theme', async ([props, style, color]) => {
  const view = await screen(
    <WithTheme value={{ warning_color: '#FF0000' }}>
      <Tag {...props}>新品</Tag>
    </WithTheme>,
  );
  const label = view.getByText('新品');
  await expect.element(label).toHaveStyle({ color });
  expect(label.element().parentElement).toHaveStyle(style as Record<string, string>);
});
