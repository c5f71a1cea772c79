import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { forgetPresses, type Pressed, REACH, released, takesPress } from '../presses';

/** Sees every press on an app before the app does, and keeps back what comes too soon. */
export function PressWatch({ children }: { children: ReactNode }) {
  const begun = useRef({ pageX: 0, pageY: 0 });

  /** Tells whether it keeps the press back. */
  const begin = ({ nativeEvent: { pageX, pageY }, target }: GestureResponderEvent) => {
    begun.current = { pageX, pageY };
    return !takesPress({ pageX, pageY, target: target as unknown as Pressed }, true);
  };
  const end = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY } = begun.current;
    if (Math.hypot(nativeEvent.pageX - pageX, nativeEvent.pageY - pageY) > REACH) forgetPresses();
    else released();
  };
  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponderCapture={begin}
      onTouchEnd={end}
      // Something scrolls with the finger.
      onTouchCancel={forgetPresses}
    >
      {children}
    </View>
  );
}
