import { type ComponentType, createContext, useContext, useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent, Insets } from 'react-native';
import { takesPress, type Weight } from './presses';

type OnPress = ((event: GestureResponderEvent) => void) | null | undefined;

interface PressProps {
  onPress?: OnPress;
  onPressIn?: OnPress;
  pressRetentionOffset?: Insets | number | null;
}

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

const TREMBLE = 20;

/**
 * Phones hold each movement of the finger against the place of the control. In bars that stick to the top, and on pages that
 * still slide in, they look for it elsewhere: there the control reaches as far around the finger as it may lie.
 */
function useReach() {
  const [reach, setReach] = useState<Insets>();
  const begin = ({ currentTarget, nativeEvent }: GestureResponderEvent) => {
    const { pageX, pageY } = nativeEvent;
    currentTarget?.measure?.((_x, _y, width, height, left, top) => {
      const [right, bottom] = [left + width, top + height];
      const isThere = pageX >= left && pageX <= right && pageY >= top && pageY <= bottom;
      const [across, down] = [width + TREMBLE, height + TREMBLE];
      setReach(
        isThere
          ? undefined
          : {
              left: left - pageX + across,
              right: pageX - right + across,
              top: top - pageY + down,
              bottom: pageY - bottom + down,
            },
      );
    });
  };
  return [reach, begin] as const;
}

/** Leaves out presses on what has only just come under the finger, and loses no other. */
export function useTakenPresses({ onPress, onPressIn, pressRetentionOffset }: PressProps): PressProps {
  const own = useStanding();
  const row = useContext(RowStanding);
  const weight = useContext(PressWeight);
  const [reach, begin] = useReach();
  if (!onPress) return { onPress, onPressIn, pressRetentionOffset };
  return {
    onPress(event) {
      if (takesPress(event.nativeEvent, Math.max(own.since, row.since), weight)) onPress(event);
      else event.preventDefault();
    },
    onPressIn(event) {
      begin(event);
      onPressIn?.(event);
    },
    pressRetentionOffset: reach ?? pressRetentionOffset,
  };
}

/** The framework's control, which does nothing for such presses. */
export function takingPresses<Control>(Original: Control): Control {
  const Plain = Original as ComponentType<PressProps>;
  const TakingPresses = (props: PressProps) => <Plain {...props} {...useTakenPresses(props)} />;
  return TakingPresses as Control;
}
