import { useContext, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { clamp } from '#/platform/numbers';
import { HoldPage } from '#/platform/ui/HoldPage';
import { useIsMounted } from '../../base/theme/hooks';

export type Side = 'left' | 'right';
type Place = Side | 'origin';

export interface SwipeOptions {
  /** How far the row opens, and how far a drag must have taken it. */
  actionWidth: number;
  /** What the row moves for each point of the finger's way. */
  damping: number;
  /** The way after which a touch becomes a drag. */
  faultThreshold: number;
  /** The row has come to rest open, or closed after it was open. */
  onOpen?: (side: Side) => void;
  onClose?: (side: Side) => void;
}

/** How far a drag may take the row beyond its open position. */
const OVERSHOOT = 100;

interface Swipe extends SwipeOptions {
  /** The sides that have something to uncover. */
  has: Record<Side, boolean>;
}

/** Where a row and the panels beside it are, and the drag that moves them. */
export function useSwipe(options: Swipe) {
  const latest = useRef(options);
  latest.current = options;
  const isMounted = useIsMounted();
  const holdPage = useContext(HoldPage);
  const [swipe] = useState(() => createSwipe(() => latest.current, isMounted, holdPage));
  useEffect(() => () => holdPage(false), [holdPage]);
  return swipe;
}

/** Brings the row that stands open back to its place: there is one at a time. */
let closeOpen: (() => void) | undefined;

function createSwipe(
  options: () => Swipe,
  isMounted: { readonly current: boolean },
  holdPage: (isHeld: boolean) => void,
) {
  const offset = new Animated.Value(0);
  const widths = { left: new Animated.Value(0), right: new Animated.Value(0) };
  let place: Place = 'origin';
  /** Where the drag caught the row, and the finger's way until then. */
  let caught = 0;
  let before = 0;
  const close = () => rest('origin');

  const opens = (side: Side) => options().has[side] && (place === 'origin' || place === side);

  function moveTo(position: number) {
    offset.setValue(position);
    widths[position > 0 ? 'left' : 'right'].setValue(Math.abs(position));
  }

  function rest(target: Place) {
    const { actionWidth } = options();
    if (target !== 'origin' && closeOpen !== close) {
      closeOpen?.();
      closeOpen = close;
    }
    const position = { left: actionWidth, right: -actionWidth, origin: 0 }[target];
    const [shown, covered] = target === 'left' ? [widths.left, widths.right] : [widths.right, widths.left];
    const spring = (value: Animated.Value, toValue: number) =>
      Animated.spring(value, { toValue, useNativeDriver: false });
    Animated.parallel([spring(offset, position), spring(shown, Math.abs(position))]).start(({ finished }) => {
      if (finished) covered.setValue(0);
      const last = place;
      if (last === target) return;
      place = target;
      if (!isMounted.current) return;
      if (target !== 'origin') options().onOpen?.(target);
      else if (last !== 'origin') options().onClose?.(last);
    });
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder(_event, { dx, dy }) {
      before = dx;
      const isSideways = Math.abs(dx) >= options().faultThreshold && Math.abs(dx) > Math.abs(dy);
      return isSideways && (place !== 'origin' || opens(dx > 0 ? 'left' : 'right'));
    },
    onPanResponderGrant() {
      holdPage(true);
      offset.stopAnimation(position => {
        caught = position;
      });
    },
    onPanResponderMove(_event, { dx }) {
      const { damping, actionWidth } = options();
      const position = caught + damping * (before + dx);
      const limit = actionWidth + OVERSHOOT;
      moveTo(clamp(position, opens('right') ? -limit : 0, opens('left') ? limit : 0));
    },
    onPanResponderRelease(_event, { dx }) {
      holdPage(false);
      const { damping, actionWidth } = options();
      const way = damping * (before + dx);
      const side = way > 0 ? 'left' : 'right';
      const far = place !== 'origin' || Math.abs(way) >= actionWidth;
      rest(way && far && opens(side) ? side : 'origin');
    },
    onPanResponderTerminate() {
      holdPage(false);
      rest('origin');
    },
  });

  return { offset, widths, panHandlers, rest };
}
