import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { fingerDown, fingerUp, keepsBack, type Pressed, pressed, REACH } from '../presses';

/** Sees every press on an app before the app does, and keeps back what comes too soon. */
export function PressWatch({ children }: { children: ReactNode }) {
  const begun = useRef({ pageX: 0, pageY: 0, takeBack() {} });

  /** Tells whether it keeps the press back. */
  const begin = ({ nativeEvent: { pageX, pageY }, target }: GestureResponderEvent) => {
    const press = { pageX, pageY, target: target as unknown as Pressed };
    const isKeptBack = keepsBack(press);
    if (!isKeptBack) fingerDown(press);
    begun.current = { pageX, pageY, takeBack: isKeptBack ? () => {} : pressed(press) };
    return isKeptBack;
  };
  const end = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY, takeBack } = begun.current;
    fingerUp();
    if (Math.hypot(nativeEvent.pageX - pageX, nativeEvent.pageY - pageY) > REACH) takeBack();
  };
  const cancel = () => {
    fingerUp();
    begun.current.takeBack();
  };
  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponderCapture={begin}
      onTouchEnd={end}
      onTouchCancel={cancel}
    >
      {children}
    </View>
  );
}
