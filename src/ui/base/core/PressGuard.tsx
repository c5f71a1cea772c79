import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepsPress } from '#/platform/ui/touches';

/** So long after something has opened, a press is the second one of the double press that opened it. */
const DOUBLE_PRESS_MS = 500;

/** Tests wait until it has gone. */
export const PRESS_GUARD = 'pressGuard';

/** Lies over what has just opened, and over what opened it, to keep the presses of people who press twice from both. */
export function PressGuard() {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, []);
  return !isOver && <View testID={PRESS_GUARD} style={styles.guard} {...keepsPress} />;
}

const styles = StyleSheet.create({
  /** Above layers with a place of their own in the order. */
  guard: { ...StyleSheet.absoluteFill, zIndex: 1000 },
});
