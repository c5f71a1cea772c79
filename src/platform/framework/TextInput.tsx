import type { TextInputProps } from 'react-native';
import { TextInput as WebTextInput } from 'react-native-web';
import { cursorIn } from '../cursor';

/**
 * A browser frames the focused field, draws its hint like text, gives the field a size of its own whatever it holds
 * and has no event for the end of editing.
 */
const bare = { outlineStyle: 'none', fieldSizing: 'content', minWidth: 0 } as object;

/**
 * When the page makes another text of the typed one, a browser puts the cursor at the end, where the next digit of a
 * correction would land.
 */
function keepCursor(field: HTMLInputElement | HTMLTextAreaElement) {
  const { value: typed, selectionEnd } = field;
  if (selectionEnd === null) return;
  // By then the page's text is in the field.
  queueMicrotask(() => {
    if (field.value === typed || document.activeElement !== field) return;
    const place = cursorIn(field.value, typed.slice(0, selectionEnd));
    field.setSelectionRange(place, place);
  });
}

function PhoneTextInput(props: TextInputProps) {
  const { onBlur, onChange, onEndEditing, selectionColor, style } = props;
  return (
    <WebTextInput
      placeholderTextColor="rgba(0, 0, 0, 0.38)"
      {...props}
      style={[bare, selectionColor ? ({ caretColor: selectionColor } as object) : null, style]}
      onChange={event => {
        keepCursor(event.target as unknown as HTMLInputElement);
        onChange?.(event);
      }}
      onBlur={event => {
        onBlur?.(event);
        onEndEditing?.(event as unknown as Parameters<NonNullable<typeof onEndEditing>>[0]);
      }}
    />
  );
}

const currentlyFocusedInput = () => WebTextInput.State.currentlyFocusedField();

export const TextInput = Object.assign(PhoneTextInput, { State: { currentlyFocusedInput } });
