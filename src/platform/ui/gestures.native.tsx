import type { ComponentProps } from 'react';
import { Keyboard, TextInput } from 'react-native';
import { GestureHandlerRootView, ScrollView } from 'react-native-gesture-handler';
import { passingPresses } from '../phoneFramework/lists';
import { touched } from '../presses';

const isTyping = () => TextInput.State.currentlyFocusedInput() !== null;

/** A press that nothing takes ends typing, as it does within lists: a grey button may only wait for that. */
export const GestureRoot = (props: ComponentProps<typeof GestureHandlerRootView>) => (
  <GestureHandlerRootView
    {...props}
    onStartShouldSetResponder={isTyping}
    onResponderRelease={() => Keyboard.dismiss()}
    // Controls have heard of theirs by then.
    onTouchEnd={({ nativeEvent }) => touched(nativeEvent)}
  />
);
export const GestureScrollView = passingPresses(ScrollView);
