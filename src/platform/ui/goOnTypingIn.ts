import { TextInput } from 'react-native';

/** For a field that was just emptied: whoever types, perhaps in another one, goes on here. */
export function goOnTypingIn(field: TextInput | null) {
  if (TextInput.State.currentlyFocusedInput()) field?.focus();
}
