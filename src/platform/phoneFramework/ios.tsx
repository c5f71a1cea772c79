/** The screen framework on iPhones, with what our pages need repaired. */
import { Children, type ReactNode, type Ref, useEffect, useState } from 'react';
import {
  Text as PhoneText,
  TextInput as PhoneTextInput,
  StyleSheet,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextProps,
} from 'react-native';
import { beforePresses } from '../presses';
import { takingPresses } from '../takingPresses';
import { SteadyField } from './SteadyField';

export * from 'react-native';
export { FlatList, ScrollView, SectionList, VirtualizedList } from './lists';
export { Pressable, TouchableHighlight, TouchableOpacity, TouchableWithoutFeedback } from './touchables';

/** What a field is by itself, unless its page says otherwise. */
const fieldProps: TextInputProps = {
  // Larger letters would be cut off.
  allowFontScaling: false,
  // A finger that begins on it may scroll.
  rejectResponderTermination: false,
  inputAccessoryViewButtonLabel: '完成',
  // Names and addresses would become other words.
  autoCorrect: false,
};

const PressedText = takingPresses(PhoneText);

/** Cut off after such a bracket, only the first character of a line would be left. */
const endsInBracket = (children: ReactNode) => {
  const last = Children.toArray(children).at(-1);
  return typeof last === 'string' && last.endsWith('）');
};

export function Text({ style, ...props }: TextProps) {
  const flat = StyleSheet.flatten(style);
  const isCutInMiddle = props.numberOfLines === 1 && endsInBracket(props.children);
  return (
    <PressedText
      ellipsizeMode={isCutInMiddle ? 'middle' : undefined}
      {...props}
      // Lines that are a hair too high for their text lose the last one, or make it shrink to a speck.
      style={flat?.lineHeight ? [flat, { lineHeight: flat.lineHeight - 0.01 }] : flat}
    />
  );
}

/** What dictation and the composing of Chinese words leave behind, and nobody can see. */
const INVISIBLE = /[\uFFFC\u2006]/g;

/**
 * The letters that a Chinese word is composed of count until it stands there, and the phone's own limit would end it early.
 * So the field may hold more than the page gets, until something is pressed or it is left. The page gets what fits.
 */
export function TextInput({
  maxLength,
  value,
  onChange,
  onChangeText,
  onBlur,
  ...props
}: TextInputProps & { ref?: Ref<PhoneTextInput> }) {
  const [typed, setTyped] = useState<string>();
  // Never half a smiley.
  const fitting = (text: string) => {
    const clean = text.replace(INVISIBLE, '');
    return maxLength === undefined ? clean : clean.slice(0, maxLength).replace(/[\uD800-\uDBFF]$/, '');
  };
  const isKept = typed !== undefined && fitting(typed) !== typed;
  useEffect(() => (isKept ? beforePresses(() => setTyped(undefined)) : undefined), [isKept]);
  return (
    <SteadyField
      {...fieldProps}
      {...props}
      value={isKept && fitting(typed) === value ? typed : value}
      onChange={(event: TextInputChangeEvent) => {
        const { nativeEvent } = event;
        onChange?.({ ...event, nativeEvent: { ...nativeEvent, text: fitting(nativeEvent.text) } });
      }}
      onChangeText={text => {
        setTyped(/[a-z\uFFFC]/i.test(text) ? text : undefined);
        onChangeText?.(fitting(text));
      }}
      onBlur={event => {
        setTyped(undefined);
        onBlur?.(event);
      }}
    />
  );
}
TextInput.State = PhoneTextInput.State;
