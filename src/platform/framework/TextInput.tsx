import type { TextInputProps } from 'react-native';
import { TextInput as WebTextInput } from 'react-native-web';

/**
 * A browser frames the focused field, draws its hint like text, gives the field a size of its own whatever it holds
 * and has no event for the end of editing.
 */
const bare = { outlineStyle: 'none', fieldSizing: 'content', minWidth: 0 } as object;

function PhoneTextInput(props: TextInputProps) {
  const { onBlur, onEndEditing, selectionColor, style } = props;
  return (
    <WebTextInput
      placeholderTextColor="rgba(0, 0, 0, 0.38)"
      {...props}
      style={[bare, selectionColor ? ({ caretColor: selectionColor } as object) : null, style]}
      onBlur={event => {
        onBlur?.(event);
        onEndEditing?.(event as unknown as Parameters<NonNullable<typeof onEndEditing>>[0]);
      }}
    />
  );
}

export const TextInput = Object.assign(PhoneTextInput, { State: WebTextInput.State });
