/*
 * Draws the disc of pull-to-refresh and lets the list around it drive the movement. An effect
 * registers `move` and `release` in `pulls` under the list's element; the distances reported there
 * become `pulled`, from which position, arc and opacity follow. Letting go far enough calls
 * `onRefresh`, and from then on the `refreshing` prop alone keeps the disc in view.
 */
import { useEffect, useRef, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { pulls } from './Scroller';

const SIZE = 40;
/** Where the disc turns while refreshing, below the top of the list; a pull must bring it there. */
const DOWN = 64;
const HIDDEN = -SIZE - 8;
/**
 * The circumference of the circle drawn below, in which its dashes are measured. The 9 must stay
 * equal to the `r` of that circle.
 */
const ROUND = 2 * Math.PI * 9;

/** The disc follows a finger at half its speed, and ever more slowly once it is far enough. */
function travel(distance: number) {
  const way = distance / 2;
  // A finger at 100 gives 50, at 128 it gives 64, which is just enough, and at 200 it gives 64 +
  // 36 / 4 = 73.
  return way < DOWN ? way : DOWN + (way - DOWN) / 4;
}

export function RefreshControl(props: RefreshControlProps) {
  const { refreshing, enabled = true, progressViewOffset = 0, colors, tintColor } = props;
  const anchor = useRef<HTMLDivElement>(null);
  const [pulled, setPulled] = useState(0);
  // The registered functions outlive many renders. Through this ref they see the newest
  // `refreshing` and `onRefresh` without being registered again.
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    // The key in `pulls` is the direct parent, so the anchor must stay an immediate child of the
    // list's element.
    const list = anchor.current?.parentElement;
    if (!list || !enabled) return;
    // Kept beside the state because `release` needs the last distance, while `pulled` would be
    // stale in this closure.
    let way = 0;
    pulls.set(list, {
      move(distance) {
        // A pull during a refresh counts as 0, so letting go can't start a second one.
        way = latest.current.refreshing ? 0 : travel(distance);
        setPulled(way);
      },
      release() {
        if (way >= DOWN) latest.current.onRefresh?.();
        way = 0;
        setPulled(0);
      },
    });
    return () => {
      pulls.delete(list);
    };
  }, [enabled]);

  // Halfway, at 32, this is 0.5: the arc covers 0.375 of the circle and the opacity is 0.65.
  const ready = Math.min(pulled / DOWN, 1);
  // At 64 the disc stands 16 below the top (-48 + 64); at 0 it is hidden.
  const top = refreshing ? DOWN : pulled;
  return (
    <div ref={anchor} style={{ position: 'sticky', top: 0, height: 0, zIndex: 20, pointerEvents: 'none' }}>
      <div
        role={refreshing ? 'progressbar' : undefined}
        style={{
          position: 'absolute',
          left: '50%',
          top: progressViewOffset,
          width: SIZE,
          height: SIZE,
          marginLeft: -SIZE / 2,
          borderRadius: SIZE / 2,
          background: String(props.progressBackgroundColor ?? '#fff'),
          boxShadow: '0 1px 4px rgba(0, 0, 0, 0.28)',
          transform: `translateY(${top ? HIDDEN + top : HIDDEN}px)`,
          transition: pulled ? undefined : 'transform 200ms ease-out, visibility 200ms',
          visibility: top ? 'visible' : 'hidden',
        }}
      >
        <svg viewBox="0 0 40 40" aria-hidden="true" style={{ opacity: refreshing ? 1 : 0.3 + 0.7 * ready }}>
          <circle
            cx="20"
            cy="20"
            r="9"
            fill="none"
            stroke={String(colors?.[0] ?? tintColor ?? '#333')}
            strokeWidth="2.5"
            strokeDasharray={`${0.75 * ROUND * ready} ${ROUND}`}
            transform={`rotate(${pulled * 3 - 90} 20 20)`}
          >
            {refreshing && <Turning />}
          </circle>
        </svg>
      </div>
    </div>
  );
}

/** The arc grows and shrinks while it turns. */
function Turning() {
  // These animations override the dashes and rotation that the circle got from the pull, for as
  // long as they are mounted.
  return (
    <>
      <animateTransform
        attributeName="transform"
        type="rotate"
        from="0 20 20"
        to="360 20 20"
        dur="1.1s"
        repeatCount="indefinite"
      />
      <animate
        attributeName="stroke-dasharray"
        values={`6 ${ROUND}; ${0.75 * ROUND} ${ROUND}; 6 ${ROUND}`}
        dur="1.8s"
        repeatCount="indefinite"
      />
    </>
  );
}
