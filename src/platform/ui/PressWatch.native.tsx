import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { fingerDown, isTooSoon, pressed } from '../presses';

/** A finger that moves further than this scrolls. */
const STILL = 10;

/** Sees every press on an app before the app does, and keeps back what comes too soon. */
export function PressWatch({ children }: { children: ReactNode }) {
  const begun = useRef({ pageX: 0, pageY: 0, takeBack() {} });
  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponderCapture={({ nativeEvent: press }) => {
        const keepsBack = isTooSoon(press);
        const { pageX, pageY } = press;
        fingerDown(true);
        begun.current = { pageX, pageY, takeBack: keepsBack ? () => {} : pressed(press) };
        return keepsBack;
      }}
      onTouchEnd={({ nativeEvent }: GestureResponderEvent) => {
        const { pageX, pageY, takeBack } = begun.current;
        fingerDown(false);
        if (Math.hypot(nativeEvent.pageX - pageX, nativeEvent.pageY - pageY) > STILL) takeBack();
      }}
      onTouchCancel={() => {
        fingerDown(false);
        begun.current.takeBack();
      }}
    >
      {children}
    </View>
  );
}
