import { type ReactNode, useRef, useState } from 'react';
import { PanResponder, type StyleProp } from 'react-native';
import { View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

interface ThumbProps {
  onGrab: () => void;
  /** The finger's way to the right since then. */
  onDrag: (way: number) => void;
  onRelease: (way: number) => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a finger holds on to. Nothing else can take the finger from it. */
export function Thumb({ style, children, ...handlers }: ThumbProps) {
  const latest = useRef(handlers);
  latest.current = handlers;
  const [{ panHandlers }] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => latest.current.onGrab(),
      onPanResponderMove: (_event, { dx }) => latest.current.onDrag(dx),
      onPanResponderRelease: (_event, { dx }) => latest.current.onRelease(dx),
      onPanResponderTerminate: (_event, { dx }) => latest.current.onRelease(dx),
    }),
  );
  return (
    <View {...panHandlers} style={style}>
      {children}
    </View>
  );
}
