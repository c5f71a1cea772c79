import { View } from 'react-native';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Col, Row } from './Row';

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
