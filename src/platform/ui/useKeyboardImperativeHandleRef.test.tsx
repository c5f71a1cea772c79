/*
 * Tells the owner's `focus()` from the field's own by counting blurs, since only the owner's blurs
 * a focused field first when the keyboard is hidden.
 */
import { createRef } from 'react';
import { Keyboard, TextInput } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { useKeyboardImperativeHandleRef } from './useKeyboardImperativeHandleRef';

const left = vi.fn();
const Field = ({ ref }: { ref: React.Ref<TextInput> }) => (
  <TextInput placeholder="name" ref={useKeyboardImperativeHandleRef(ref)} onBlur={left} />
);

test('its owner brings the keyboard of a field back; a tap on it leaves the cursor where it is', async () => {
  const owner = createRef<TextInput>();
  const view = await screen(<Field ref={owner} />);
  const field = view.getByPlaceholder('name');
  await field.click();
  // The field keeps its focus while the keyboard counts as hidden.
  vi.spyOn(Keyboard, 'isVisible').mockReturnValue(false);
  // Goes straight to the element, past the owner's proxy, so nothing blurs.
  (field.element() as HTMLElement).focus();
  expect(left).not.toHaveBeenCalled();
  owner.current?.focus();
  expect(left).toHaveBeenCalledOnce();
  expect(owner.current?.isFocused()).toBe(true);
});
