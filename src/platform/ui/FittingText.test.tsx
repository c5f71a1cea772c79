/*
 * Checks in a browser that the text gets a `zoom` below 1 in a narrow box and loses it when the
 * box widens.
 */
import { View } from 'react-native';
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { FittingText } from './FittingText';

test('a line takes its full size once it has room for it', async () => {
  const room = (width: number) => (
    <View testID="room" style={{ width }}>
      <FittingText>去交款</FittingText>
    </View>
  );
  const view = await screen(room(10));
  const line = view.getByText('去交款');
  // With 10 to fill, the zoom is (10 - 1) / `scrollWidth`, hence a text beginning with `0.`.
  await expect.poll(() => (line.element() as HTMLElement).style.zoom).toMatch(/^0\./);
  // As when a page is laid out: nobody draws the text anew.
  const box = view.getByTestId('room').element() as HTMLElement;
  box.style.width = '200px';
  await expect.poll(() => (line.element() as HTMLElement).style.zoom).toBe('');
});
