import { View } from 'react-native';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Loading, type LoadingProps } from './Loading';

const turned = (element: Element) => {
  const { a, b } = new DOMMatrix(getComputedStyle(element).transform);
  return (Math.atan2(b, a) * 180) / Math.PI;
};

test('turns clockwise without end, unless told to stand still', async () => {
  const view = await screen(
    <>
      <View testID="turning">
        <Loading duration={200} />
      </View>
      <View testID="still">
        <Loading duration={200} animating={false} />
      </View>
    </>,
  );
  const ring = (id: string) => view.getByTestId(id).element().querySelector('[style*=transform]') as Element;
  const angles: number[] = [];
  await expect
    .poll(
      () => {
        angles.push(turned(ring('turning')));
        // More than a full turn: the angle has begun anew at least once.
        return angles.filter((angle, index) => angle < angles[index - 1]).length;
      },
      { interval: 20 },
    )
    .toBeGreaterThan(2);
  expect(turned(ring('still'))).toBe(0);
});

test.for<[LoadingProps, number]>([
  [{}, 24],
  [{ size: 48, styles: { sizeStyle: { width: 10 } } }, 48],
  [{ size: 17, renderLoading: () => <View style={{ width: 15, height: 15 }} /> }, 15],
])('a spinner with %j is %d wide', async ([props, side]) => {
  const view = await screen(
    <View testID="room" style={{ alignItems: 'flex-start' }}>
      <Loading {...props} />
    </View>,
  );
  await expect.element(view.getByTestId('room')).toHaveStyle({ height: `${side}px` });
  expect(view.getByTestId('room').element().firstElementChild).toHaveStyle({ width: `${side}px` });
});
