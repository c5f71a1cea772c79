/*
 * Drags and presses real rows and checks where the content comes to rest and which callbacks were
 * told, in what order. Callbacks write into one list that is renewed before each test. Since a row
 * springs to its place and reports only afterwards, both positions and reports are polled.
 */
import { createRef } from 'react';
import { Text, View } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { drag, screen } from '#dev/testing';
import { SwipeAction, type SwipeActionHandle, type SwipeActionProps } from './SwipeAction';

let told: string[];
beforeEach(() => {
  told = [];
});
/**
 * Looks up `told` when it is called, so the button lists below, made once for all tests, still
 * write into the current test's array.
 */
const tell = (what: string) => () => void told.push(what);
/** The row takes more than a second to come to rest. */
const heard = () => expect.poll(() => told);
const row = createRef<SwipeActionHandle>();

async function draw(props: SwipeActionProps) {
  const view = await screen(
    <SwipeAction
      ref={row}
      onOpen={side => told.push(`open ${side}`)}
      onClose={side => told.push(`closed ${side}`)}
      {...props}
    >
      <View style={{ height: 50, backgroundColor: '#FFFFFF' }}>
        <Text onPress={tell('row')}>row</Text>
      </View>
    </SwipeAction>,
  );
  const content = view.getByText('row');
  await expect.element(content).toBeVisible();
  // Allows half a point, as a spring may still be settling by fractions.
  const rests = (at: number) =>
    expect.poll(() => Math.abs(content.element().getBoundingClientRect().x - at)).toBeLessThan(0.5);
  return { view, content, rests };
}

const left = [{ text: 'top', onPress: tell('top') }];
const right = [{ text: 'mark' }, { text: 'delete', onPress: tell('delete') }];

// The row moves 1.2 points for each of the finger's: 120 give 144, short of the 150 needed, while
// 130 give 156 and open it. The two buttons then share 150, 75 each. Dragging an open row further
// the same way reports nothing new, and dragging it back closes it without opening the other side,
// even though 160 would be far enough.
test('a drag that uncovers enough opens the row; a drag back or a press on a button closes it', async () => {
  const { view, content, rests } = await draw({ left, right });
  await drag(content, { x: -120 });
  await rests(0);
  expect(told).toEqual([]);
  await drag(content, { x: -130 });
  await rests(-150);
  await heard().toEqual(['open right']);
  expect(view.getByText('delete').element().parentElement?.clientWidth).toBe(75);

  await view.getByText('delete').click();
  await rests(0);
  await drag(content, { x: 180 }, 'finger');
  await rests(150);
  await drag(content, { x: 40 });
  await rests(150);
  await drag(content, { x: -160 });
  await rests(0);
  await heard().toEqual(['open right', 'delete', 'closed right', 'open left', 'closed left']);
  await content.click();
  expect(told.at(-1)).toBe('row');
});

// Without `left` a drag to the right has nowhere to go. The first `reset` finds the row already
// closed, so no "closed" is reported. With `autoClose` off the row stays at -100 after a press,
// until its owner resets it.
test('a row moves only to the sides that have something, and its owner can open and close it', async () => {
  const { view, content, rests } = await draw({ right, actionWidth: 100, autoClose: false });
  await drag(content, { x: 200 });
  await rests(0);
  row.current?.reset();
  row.current?.openRight();
  await heard().toEqual(['open right']);
  await view.getByText('delete').click();
  await rests(-100);
  expect(told).toEqual(['open right', 'delete']);
  row.current?.reset();
  await heard().toEqual(['open right', 'delete', 'closed right']);
  await rests(0);
});

// The rows share no parent state; the one that opens sends the other back itself.
test('a row closes when another one opens', async () => {
  const view = await screen(
    <View>
      {['first', 'second'].map(name => (
        <SwipeAction key={name} right={right}>
          <Text style={{ height: 50 }}>{name}</Text>
        </SwipeAction>
      ))}
    </View>,
  );
  const place = (name: string) => Math.round(view.getByText(name).element().getBoundingClientRect().x);
  await drag(view.getByText('first'), { x: -130 });
  await expect.poll(() => place('first')).toBe(-150);
  await drag(view.getByText('second'), { x: -130 });
  await expect.poll(() => [place('first'), place('second')]).toEqual([0, -150]);
});
