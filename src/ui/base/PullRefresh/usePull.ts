import { useRef, useState } from 'react';
import { Animated, PanResponder, type ScrollViewProps } from 'react-native';
import type { RefreshIndicatorHandle } from './RefreshIndicator';

export type Edge = 'top' | 'bottom';
/** The edge stays open until the promise settles. */
export type EdgeWork = () => unknown;

/** How far a finger moves before it pulls, how near to an edge is at the edge, and how far the edge opens. */
const SLOP = 5;
const TOLERANCE = 1;
export const EDGE_HEIGHT = 50;

/** Pulls content away from its edges and runs the work of an edge that was pulled far enough. */
export function usePull(work: Record<Edge, EdgeWork | undefined>) {
  const latest = useRef(work);
  latest.current = work;
  const [edge, setEdge] = useState<Edge>();
  const [pull] = useState(() => createPull(() => latest.current, setEdge));
  return { edge, ...pull };
}

function createPull(work: () => Record<Edge, EdgeWork | undefined>, show: (edge?: Edge) => void) {
  const offset = new Animated.Value(0);
  const indicator: { current: RefreshIndicatorHandle | null } = { current: null };
  const scroll = { offset: 0, frame: 0, content: 0 };
  let pulled: Edge = 'top';
  let busy = false;

  const atEdge = {
    top: () => scroll.offset <= TOLERANCE,
    bottom: () => Math.abs(scroll.content - scroll.offset - scroll.frame) <= TOLERANCE,
  };
  /** A finger takes the content half its own way. */
  const wayOf = (dy: number) => Math.max((pulled === 'top' ? dy : -dy) / 2, 0);

  const moveTo = (way: number, done?: () => void) =>
    Animated.timing(offset, {
      toValue: pulled === 'top' ? way : -way,
      duration: 200,
      useNativeDriver: false,
    }).start(done);

  function close() {
    busy = false;
    moveTo(0, () => {
      if (!busy) show(undefined);
    });
  }

  async function release(dy: number) {
    if (wayOf(dy) < EDGE_HEIGHT) return close();
    indicator.current?.setState('refreshing');
    moveTo(EDGE_HEIGHT);
    try {
      await work()[pulled]?.();
    } finally {
      close();
    }
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture(_event, { dx, dy }) {
      const edge = dy > 0 ? 'top' : 'bottom';
      if (busy || Math.abs(dy) < Math.max(SLOP, Math.abs(dx)) || !work()[edge] || !atEdge[edge]())
        return false;
      pulled = edge;
      return true;
    },
    onPanResponderGrant() {
      busy = true;
      show(pulled);
    },
    onPanResponderMove(_event, { dy }) {
      const way = wayOf(dy);
      offset.setValue(pulled === 'top' ? way : -way);
      indicator.current?.setState(way < EDGE_HEIGHT ? 'pulling' : 'ready');
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: (_event, { dy }) => release(dy),
    onPanResponderTerminate: close,
  });

  const scrollProps: ScrollViewProps = {
    onLayout({ nativeEvent }) {
      scroll.frame = nativeEvent.layout.height;
    },
    onContentSizeChange(_width, height) {
      scroll.content = height;
    },
    onScroll({ nativeEvent }) {
      scroll.offset = nativeEvent.contentOffset.y;
    },
  };
  return { offset, indicator, panHandlers, scrollProps };
}
