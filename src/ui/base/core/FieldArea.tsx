import type { RefObject } from 'react';
import { type TextInput, TouchableWithoutFeedback, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  /** Missing where nothing can be typed. */
  field?: RefObject<TextInput | null>;
}

/** The room around a field. Its line of text is too low for a finger: a press beside it puts the cursor there, too. */
export const FieldArea = ({ field, ...props }: Props) =>
  field ? (
    <TouchableWithoutFeedback accessible={false} focusable={false} onPress={() => field.current?.focus()}>
      <View {...props} />
    </TouchableWithoutFeedback>
  ) : (
    <View {...props} />
  );
