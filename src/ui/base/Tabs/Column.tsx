import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { whenAtRest } from '#/platform/ui/whenAtRest';

export interface ColumnHandle {
  /** Scrolls to a pane; `onRest` tells when it is there. */
  show(index: number): void;
}

interface ColumnProps {
  panes: ReactNode[];
  activeIndex: number;
  animated: boolean;
  paneStyle: ViewStyle;
  /** The column came to rest at a pane. */
  onRest: (index: number) => void;
  ref: Ref<ColumnHandle>;
}

/** Panes one below the other. */
export function Column({ panes, activeIndex, animated, paneStyle, onRest, ref }: ColumnProps) {
  const scroll = useRef<ScrollView>(null);
  const tops = useRef<number[]>([]);
  const height = useRef({ content: 0, visible: 0 });
  const restsAt = useRef(0);

  const end = () => Math.max(0, height.current.content - height.current.visible);
  /** The last panes can't reach the column's top. */
  const placeOf = (index: number) => Math.min(tops.current[index], end());

  const rest = (y: number) => {
    restsAt.current = y;
    const isAt = (index: number) => Math.abs(placeOf(index) - y) <= 1;
    onRest(isAt(activeIndex) ? activeIndex : panes.findLastIndex((_, index) => placeOf(index) <= y + 1));
  };

  useImperativeHandle(ref, () => ({
    show(index) {
      const place = placeOf(index);
      scroll.current?.scrollTo({ y: place, animated });
      // At its end the column can't tell its panes apart; from a jump and from its own place it reports nothing.
      if (place === end() || place === restsAt.current || !animated) onRest(index);
    },
  }));

  const measure = (index: number, y: number) => {
    const isStart = tops.current[index] === undefined && index === activeIndex;
    tops.current[index] = y;
    if (isStart) scroll.current?.scrollTo({ y, animated: false });
  };

  return (
    <ScrollView
      ref={scroll}
      showsVerticalScrollIndicator={false}
      onLayout={({ nativeEvent }) => {
        height.current.visible = nativeEvent.layout.height;
      }}
      onContentSizeChange={(_, content) => {
        height.current.content = content;
      }}
      {...whenAtRest(({ nativeEvent }) => rest(nativeEvent.contentOffset.y))}
    >
      {panes.map((pane, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a pane belongs to the title at its place
          key={index}
          style={paneStyle}
          onLayout={({ nativeEvent }) => measure(index, nativeEvent.layout.y)}
        >
          {pane}
        </View>
      ))}
    </ScrollView>
  );
}
