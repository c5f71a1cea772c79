import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { takesPress } from './presses';

type OnPress = ((event: GestureResponderEvent) => void) | null | undefined;

/** Leaves out second presses that would do what has only just come under the finger. */
export const ifTaken = (onPress: OnPress) =>
  onPress &&
  ((event: GestureResponderEvent) => {
    if (takesPress(event.nativeEvent, event.target as object)) onPress(event);
    else event.preventDefault();
  });

/** The framework's control, which does nothing for such presses. */
export function takingPresses<Control>(Original: Control): Control {
  const Plain = Original as ComponentType<{ onPress?: OnPress }>;
  const TakingPresses = ({ onPress, ...props }: { onPress?: OnPress }) => (
    <Plain {...props} onPress={ifTaken(onPress)} />
  );
  return TakingPresses as Control;
}
