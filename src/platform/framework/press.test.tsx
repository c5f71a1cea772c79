/*
 * Tests what happens between a press, the focus and the keyboard in a rendered page, along with
 * the reach of `hitSlop` and the back key in an open window. The clicks are real ones of the
 * browser, so the order of its focus and click events is part of what is tested.
 */
import { useState } from 'react';
import {
  Keyboard,
  Modal,
  Pressable,
  ScrollView,
  Text,
  TextInput,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
} from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { screen } from '#dev/testing';
import { pressBack } from './backHandler';

/**
 * The suggestion is there only while the field has the focus. If a press took the focus away
 * first, the touchable would be gone before its `onPress` could run.
 */
function Search({ persist }: { persist?: 'always' }) {
  const [text, setText] = useState('');
  const [open, setOpen] = useState(false);
  return (
    <ScrollView keyboardShouldPersistTaps={persist}>
      <TextInput
        placeholder="search"
        value={text}
        onFocus={() => setOpen(true)}
        onBlur={() => setOpen(false)}
      />
      {open && (
        <TouchableOpacity onPress={() => setText('cabbage')}>
          <Text>suggestion</Text>
        </TouchableOpacity>
      )}
      <Text>beside</Text>
    </ScrollView>
  );
}

test.for([
  { persist: undefined, afterPress: true, afterTap: false },
  { persist: 'always', afterPress: true, afterTap: true },
] as const)(
  'with taps "$persist" a suggestion that leaves with the focus still takes its press',
  async ({ persist, afterPress, afterTap }) => {
    // One mock takes both events, so its calls also show their order.
    const keyboard = vi.fn();
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => keyboard('shown')),
      Keyboard.addListener('keyboardDidHide', () => keyboard('hidden')),
    ];
    const view = await screen(<Search persist={persist} />);
    const field = view.getByPlaceholder('search');
    await field.click();
    await view.getByText('suggestion').click();
    await expect.element(field).toHaveValue('cabbage');
    // The touchable has handled this click, so it doesn't reach the listener that closes the
    // keyboard.
    await expect.poll(() => Keyboard.isVisible()).toBe(afterPress);

    await field.click();
    // Plain text handles no click. This one goes up to the document, where
    // `keyboardShouldPersistTaps` decides.
    await view.getByText('beside').click();
    await expect.poll(() => Keyboard.isVisible()).toBe(afterTap);
    // A single "shown" proves that the field kept the focus throughout. Otherwise the first
    // "hidden" may come only from the tap beside it, not from the suggestion.
    expect(keyboard.mock.calls.flat().slice(0, 2)).toEqual(afterTap ? ['shown'] : ['shown', 'hidden']);
    for (const subscription of subscriptions) subscription.remove();
  },
);

test('a field tells its text when editing ends', async () => {
  const ended = vi.fn();
  const view = await screen(
    <TextInput placeholder="price" onEndEditing={event => ended(event.nativeEvent.text)} />,
  );
  await view.getByPlaceholder('price').fill('12.5');
  expect(ended).not.toHaveBeenCalled();
  // Dismissing blurs the field, and the blur reports the end of editing at once, so nothing has to
  // be awaited.
  Keyboard.dismiss();
  expect(ended.mock.calls).toEqual([['12.5']]);
});

test('touchables take presses as far beside them as their hitSlop says', async () => {
  const pressed = vi.fn();
  const box = { width: 20, height: 20, margin: 30 };
  const view = await screen(
    <View testID="page" style={{ alignItems: 'flex-start' }}>
      <TouchableOpacity style={box} hitSlop={{ left: 20 }} onPress={() => pressed('opacity')} />
      <Pressable style={box} hitSlop={20} onPress={() => pressed('pressable')}>
        {() => <Text>x</Text>}
      </Pressable>
      <TouchableWithoutFeedback hitSlop={{ left: 20 }} onPress={() => pressed('plain')}>
        <View style={box} />
      </TouchableWithoutFeedback>
    </View>,
  );
  // Each box takes 80 with its margins, which puts the middles at 40, 120 and 200. The boxes begin
  // at x 30 and a slop of 20 reaches to x 10, so 15 is a hit and 5 is a miss.
  for (const y of [40, 120, 200]) {
    await view.getByTestId('page').click({ position: { x: 15, y } });
    await view.getByTestId('page').click({ position: { x: 5, y } });
  }
  // Three calls for six clicks: each touchable took the near click and none the far one.
  expect(pressed.mock.calls.flat()).toEqual(['opacity', 'pressable', 'plain']);
});

test('the back key closes an open window first', async () => {
  const close = vi.fn();
  await screen(
    <Modal onRequestClose={close}>
      <Text>window</Text>
    </Modal>,
  );
  // The window is drawn outside the place where the test renders, so its text is looked for in the
  // whole page.
  await expect.element(page.getByText('window')).toBeVisible();
  expect(pressBack()).toBe(true);
  expect(close).toHaveBeenCalledOnce();
});
