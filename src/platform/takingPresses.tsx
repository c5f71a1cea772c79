import { type ComponentType, createContext, useContext, useEffect, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { takesPress, type Weight } from './presses';

type OnPress = ((event: GestureResponderEvent) => void) | null | undefined;

/** Since when something stands where it does. */
export interface Standing {
  since: number;
}
/** Of the row around a control: rows move when others come or go above them. */
export const RowStanding = createContext<Standing>({ since: 0 });

/** Around buttons of another weight than most. */
export const PressWeight = createContext<Weight>('normal');

/** Notes when a component has been drawn, and when it was drawn at another place of its list. */
export function useStanding(place?: number) {
  const standing = useRef<Standing>({ since: Number.POSITIVE_INFINITY });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another place is a new beginning
  useEffect(() => {
    standing.current.since = performance.now();
  }, [place]);
  return standing.current;
}

/** Leaves out presses on what has only just come under the finger. */
export function useTakenPresses(onPress: OnPress) {
  const own = useStanding();
  const row = useContext(RowStanding);
  const weight = useContext(PressWeight);
  return (
    onPress &&
    ((event: GestureResponderEvent) => {
      if (takesPress(event.nativeEvent, Math.max(own.since, row.since), weight)) onPress(event);
      else event.preventDefault();
    })
  );
}

/** The framework's control, which does nothing for such presses. */
export function takingPresses<Control>(Original: Control): Control {
  const Plain = Original as ComponentType<{ onPress?: OnPress }>;
  const TakingPresses = ({ onPress, ...props }: { onPress?: OnPress }) => (
    <Plain {...props} onPress={useTakenPresses(onPress)} />
  );
  return TakingPresses as Control;
}
