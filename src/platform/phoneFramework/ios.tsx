/** The screen framework on iPhones, with what our pages need repaired. */
import { type Ref, useEffect, useState } from 'react';
import {
  Text as PhoneText,
  TextInput as PhoneTextInput,
  type TextInputChangeEvent,
  type TextInputProps,
} from 'react-native';
import { beforePresses } from '../presses';
import { takingPresses } from '../takingPresses';

export * from 'react-native';
export { FlatList, ScrollView, SectionList, VirtualizedList } from './lists';
export { Pressable, TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from './touchables';

export const Text = takingPresses(PhoneText);

/**
 * The letters that a Chinese word is composed of count until it stands there, and the phone's own limit would end it early.
 * So the field may hold more while there are letters in it, until something is pressed or it is left. The page gets what
 * fits.
 */
function LimitedInput({
  maxLength,
  value,
  onChange,
  onChangeText,
  onBlur,
  ...props
}: TextInputProps & { ref?: Ref<PhoneTextInput> }) {
  const [typed, setTyped] = useState<string>();
  // Never half a smiley.
  const fitting = (text: string) => text.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '');
  const isTooLong = typed !== undefined && fitting(typed) !== typed;
  useEffect(() => (isTooLong ? beforePresses(() => setTyped(undefined)) : undefined), [isTooLong]);
  return (
    <PhoneTextInput
      {...props}
      value={typed !== undefined && fitting(typed) === value ? typed : value}
      onChange={(event: TextInputChangeEvent) => {
        const { nativeEvent } = event;
        onChange?.({ ...event, nativeEvent: { ...nativeEvent, text: fitting(nativeEvent.text) } });
      }}
      onChangeText={text => {
        setTyped(/[a-z]/i.test(text) ? text : undefined);
        onChangeText?.(fitting(text));
      }}
      onBlur={event => {
        setTyped(undefined);
        onBlur?.(event);
      }}
    />
  );
}

export const TextInput = Object.assign(
  (props: TextInputProps & { ref?: Ref<PhoneTextInput> }) =>
    props.maxLength === undefined ? <PhoneTextInput {...props} /> : <LimitedInput {...props} />,
  { State: PhoneTextInput.State },
);
