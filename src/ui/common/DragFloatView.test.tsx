/*
 * Drags a bubble about and checks where it comes to rest and which side its content is told. Each
 * drag starts where the last one ended, so the order matters. The numbers belong to a screen of
 * 375 by 812.
 */
import { expect, test, vi } from 'vitest';
import { drag, screen } from '#dev/testing';
import { DragFloatView, type FloatSide } from './DragFloatView';
import { Text, TouchableOpacity } from './primitives';

const press = vi.fn();

function Bubble({ position }: { position?: FloatSide }) {
  return (
    <TouchableOpacity testID="bubble" style={{ width: 60, height: 40 }} onPress={press}>
      <Text>{position}</Text>
    </TouchableOpacity>
  );
}

test('a floating view rests at the nearer side, inside its edges, and tells its content which', async () => {
  const view = await screen(
    <DragFloatView edge={{ top: 50, bottom: 80 }} initialPosition={{ bottom: 100, horizontal: 'right' }}>
      <Bubble />
    </DragFloatView>,
  );
  const bubble = view.getByTestId('bubble');
  const rests = async (x: number, y: number, side: FloatSide) => {
    // Polls until the spring has settled, within half a pixel across and 5 down.
    await expect
      .poll(
        () => {
          const box = bubble.element().getBoundingClientRect();
          return [box.x, box.y];
        },
        { timeout: 3000 },
      )
      .toEqual([expect.closeTo(x, 0), expect.closeTo(y, -1)]);
    await expect.element(bubble).toHaveTextContent(side);
  };
  await rests(315, 812 - 40 - 80 - 100, 'right');
  // The bubble's centre goes from 345 to 190, still right of the middle at 187.5.
  await drag(bubble, { x: -155, y: -100 });
  await rests(315, 492, 'right');
  // Now the centre reaches 180, so left wins. The top would be 12 and is held at 50.
  await drag(bubble, { x: -165, y: -480 }, 'finger');
  await rests(0, 50, 'left');
  await drag(bubble, { y: 720 }, 'finger');
  await rests(0, 812 - 40 - 80, 'left');
  expect(press).not.toHaveBeenCalled();
  await bubble.click();
  expect(press).toHaveBeenCalledOnce();
});
