import type { ComponentProps } from 'react';
import { type GestureResponderEvent, Keyboard, TextInput } from 'react-native';
import { GestureHandlerRootView, ScrollView } from 'react-native-gesture-handler';
import { repairedScroll } from '../phoneFramework/lists';
import { touched } from '../presses';

/** A field that goes away keeps the cursor for React Native, whose types don't know that it can tell. */
function isTyping() {
  const field = TextInput.State.currentlyFocusedInput() as { isConnected?: boolean } | null;
  return field?.isConnected === true;
}

/** A finger that has moved further has scrolled or drawn something. */
const STILL = 10;
let begun = { pageX: 0, pageY: 0 };
const tapListeners = {
  onTouchStart({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    begun = { pageX, pageY };
  },
  /** Controls have heard of theirs by then. */
  onTouchEnd({ nativeEvent }: GestureResponderEvent) {
    if (Math.hypot(nativeEvent.pageX - begun.pageX, nativeEvent.pageY - begun.pageY) < STILL)
      touched(nativeEvent);
  },
};

/** A press that nothing takes ends typing, as it does within lists: a grey button may only wait for that. */
export const GestureRoot = (props: ComponentProps<typeof GestureHandlerRootView>) => (
  <GestureHandlerRootView
    {...props}
    {...tapListeners}
    onStartShouldSetResponder={isTyping}
    onResponderRelease={() => Keyboard.dismiss()}
  />
);
export const GestureScrollView = repairedScroll(ScrollView);
