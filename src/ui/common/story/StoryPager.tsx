import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pager, type PagerHandle } from '#/platform/ui/Pager';
import { CStyleSheet, View } from '../primitives';

interface Props {
  /** How many pages it has. */
  length: number;
  /** Draws a page. Figures begin to count when the user gets to it. */
  draw: (page: number, isShown: boolean) => ReactNode;
  /** Begins again after the last page. */
  infinity?: boolean;
  onShow?: (page: number) => void;
  ref?: Ref<PagerHandle>;
}

/** A story in pages that fill the room, one above the other. */
export function StoryPager({ length, draw, infinity = false, onShow, ref }: Props) {
  const [height, setHeight] = useState(0);
  const pager = useRef<PagerHandle>(null);
  const [position, setPosition] = useState(0);
  /** Who presses on quickly finds the next page there, although this one still slides in. */
  const [target, setTarget] = useState(0);
  const show = (page: number) => {
    setPosition(page);
    setTarget(page);
    onShow?.(page);
  };
  useImperativeHandle(ref, () => ({
    setPage(page) {
      setTarget(page);
      pager.current?.setPage(page);
    },
    setPageWithoutAnimation: page => pager.current?.setPageWithoutAnimation(page),
    isSwiped: () => pager.current?.isSwiped() === true,
  }));
  // Only what a swipe can reach is drawn.
  const isNear = (page: number) => {
    const distance = Math.abs(page - target);
    return distance <= 1 || (infinity && distance === length - 1);
  };
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && (
        <Pager ref={pager} vertical height={height} infinity={infinity} onPageSelected={show}>
          {Array.from({ length }, (_, page) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pages never move
            <View key={page} style={styles.page}>
              {isNear(page) && draw(page, page === position)}
            </View>
          ))}
        </Pager>
      )}
    </View>
  );
}

const styles = CStyleSheet.create({ page: { flex: 1, width: '100%' } });
