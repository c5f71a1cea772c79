import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { LoadStatus } from './ListAdapter';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface Options {
  rows: readonly unknown[];
  status: LoadStatus;
  onEndReached: ((info: { distanceFromEnd: number }) => void) | null | undefined;
  /** How near the end counts as reached, in visible lengths. */
  threshold: number;
}

const busyOrComplete: LoadStatus[] = ['emptyLoading', 'addLoading', 'reloading', 'loadAll'];

function toEnd({ nativeEvent: { contentSize, contentOffset, layoutMeasurement } }: ScrollEvent) {
  const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
  const beside = contentSize.width - contentOffset.x - layoutMeasurement.width;
  return Math.max(below, beside);
}

/**
 * Asks for the next page once, however often the end is reached. A page that failed is asked for again by pulling
 * at the end. Some pages don't tell the list what they do; there the user leaves the end and comes back to it.
 */
export function useNextPage({ rows, status, onEndReached, threshold }: Options) {
  const askedFrom = useRef<readonly unknown[]>(null);
  const content = useRef({ width: 0, height: 0 });
  const visible = useRef({ width: 0, height: 0 });
  /** The rows that have their places. */
  const laidOut = useRef<readonly unknown[]>(null);
  const set = useRef({ rows, count: 0 });
  if (set.current.rows !== rows) set.current = { rows, count: set.current.count + 1 };
  const isWaiting = !rows.length || busyOrComplete.includes(status);

  const ask = (info: { distanceFromEnd: number }) => {
    // A browser lays out no page that another one covers; its list seems to be at its end.
    const isLaidOut = visible.current.height > 0 && content.current.height > 0;
    if (!isLaidOut || isWaiting || askedFrom.current === rows) return;
    askedFrom.current = rows;
    onEndReached?.(info);
  };
  const isNear = (event: ScrollEvent) =>
    toEnd(event) <= threshold * event.nativeEvent.layoutMeasurement.height;

  /** The list itself overlooks rows that come later and leave room, and nobody can scroll there. */
  const fill = () => {
    const { width, height } = visible.current;
    const distanceFromEnd = Math.max(content.current.height - height, content.current.width - width);
    if (height > 0 && distanceFromEnd <= 0 && laidOut.current === rows) ask({ distanceFromEnd: 0 });
  };

  return {
    onEndReached: ask,
    /** Another one for each set of rows. */
    set: set.current.count,
    /** For something in the last row that is new with each set: rows as high as those before them change no size. */
    onRowsLaidOut() {
      laidOut.current = rows;
      fill();
    },
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      visible.current = layout;
      fill();
    },
    onContentSizeChange(width: number, height: number) {
      content.current = { width, height };
      fill();
    },
    onScrollBeginDrag() {
      if (status === 'addLoadFail') askedFrom.current = null;
    },
    onScrollEndDrag(event: ScrollEvent) {
      if (isNear(event)) ask({ distanceFromEnd: toEnd(event) });
    },
    onMomentumScrollEnd(event: ScrollEvent) {
      if (!isWaiting && !isNear(event)) askedFrom.current = null;
    },
  };
}
