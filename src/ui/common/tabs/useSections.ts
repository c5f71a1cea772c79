import { useRef } from 'react';
import type { View } from 'react-native';

/** Where the sections of a scrolling page begin. */
export function useSections() {
  const [views, tops] = [useRef<(View | null)[]>([]), useRef<number[]>([])];
  return {
    refOf: (index: number) => (view: View | null) => {
      views.current[index] = view;
    },
    /** To be called whenever the content has changed; calls back for each section. */
    measure(onMeasured: (index: number) => void) {
      views.current.forEach((view, index) => {
        // A section that is gone lies below everything.
        if (!view) tops.current[index] = Number.POSITIVE_INFINITY;
        view?.measure((_x, y) => {
          tops.current[index] = y;
          onMeasured(index);
        });
      });
    },
    /** Unknown until it is measured. */
    topOf: (index: number): number | undefined => tops.current[index],
    /** The last section that begins at this height or above it. Scroll offsets may be rounded. */
    at: (y: number) =>
      Math.max(
        tops.current.findLastIndex(top => top <= y + 0.5),
        0,
      ),
  };
}
