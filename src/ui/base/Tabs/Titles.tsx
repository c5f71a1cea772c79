/*
 * Draws the tab titles in a fixed or a scrolling row and learns from layout events where the
 * content of each title lies. A title reports its span once both of its boxes are measured, and
 * the spans gather in state under the title's index. The span at the context's `activeIndex` then
 * places the underline and scrolls the row. Until that title has been measured there is neither a
 * line nor a scroll.
 */
import { type ReactElement, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableWithoutFeedback } from '../core/touchables';
import { dimen } from '../theme';
import { useAnimatedValue, useThemeNew } from '../theme/hooks';
import type { Styles } from './styles';
import { TabContext } from './Tab';

type Span = Pick<LayoutRectangle, 'x' | 'width'>;

interface TitlesProps {
  tabs: ReactElement[];
  styles: Styles;
  onPress: (index: number) => void;
}

/** The row of titles, with a line under the active one. */
export function Titles({ tabs, styles, onPress }: TitlesProps) {
  const { type, isScroll, activeIndex } = useContext(TabContext);
  const { scroll_padding_hor: paddingHorizontal } = useThemeNew();
  const row = useRef<ScrollView>(null);
  const [spans, setSpans] = useState<Span[]>([]);
  const active = spans[activeIndex];

  // Runs when another title becomes active and also when the active one is measured again, since
  // each report is a new object. At a `dimen.width` of 375, a title at x 300 scrolls the row to
  // 225, and one at x 40 gives -35, which is held at 0. In a fixed row the ref stays null and
  // nothing happens.
  useEffect(() => {
    // The title before it stays in sight.
    if (active) row.current?.scrollTo({ x: Math.max(0, active.x - dimen.width * 0.2) });
  }, [active]);

  // Several titles can report before the next render, so each span goes into a copy of the latest
  // list, not of the one this render saw.
  const content = (
    <>
      {tabs.map((tab, index) => (
        <Title
          key={tab.key}
          style={[
            styles.tabItemWrapper,
            isScroll ? styles.tabItemScrollWrapper : [fixed.even, styles.tabItemEDWrapper],
            // Its badge reaches over the next title.
            { zIndex: -index },
          ]}
          onPress={() => onPress(index)}
          onMeasure={span => setSpans(known => Object.assign([...known], { [index]: span }))}
        >
          {tab}
        </Title>
      ))}
      {type !== 'capsule' && active && <Underline {...active} style={styles.underline} />}
    </>
  );
  return isScroll ? (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[fixed.row, styles.tabsWrapper]}
      contentContainerStyle={{ paddingHorizontal }}
    >
      {content}
    </ScrollView>
  ) : (
    <View style={styles.tabsWrapper}>{content}</View>
  );
}

interface TitleProps {
  style: StyleProp<ViewStyle>;
  onPress: () => void;
  /** Where the title's content lies in the row. */
  onMeasure: (span: Span) => void;
  children: ReactNode;
}

function Title({ style, onPress, onMeasure, children }: TitleProps) {
  // Kept in a ref because the two boxes report in separate events and half a result must not cause
  // a render.
  const boxes = useRef<{ title?: Span; content?: Span }>({});
  const measure =
    (part: 'title' | 'content') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      // The content's x counts from its title and the title's x from the row, so they are added: a
      // title at 100 with content at 12 gives 112. The width is the content's alone, which keeps
      // the line as wide as the text without the padding.
      boxes.current[part] = nativeEvent.layout;
      const { title, content } = boxes.current;
      if (title && content) onMeasure({ x: title.x + content.x, width: content.width });
    };
  return (
    <TouchableWithoutFeedback onPress={onPress}>
      <View style={style} onLayout={measure('title')}>
        <View onLayout={measure('content')}>{children}</View>
      </View>
    </TouchableWithoutFeedback>
  );
}

function Underline({ x, width, style }: Span & { style: ViewStyle }) {
  const offset = useAnimatedValue(x).current;
  // Only the offset glides, as the native driver can move a transform but not a width; a new width
  // applies at once. With `left: 0` the offset counts from the row's left edge, as the spans do.
  useEffect(() => {
    Animated.timing(offset, { toValue: x, duration: 200, useNativeDriver: true }).start();
  }, [x, offset]);
  return (
    <Animated.View
      style={[style, { left: 0, width, transform: [{ translateX: offset }] }]}
      pointerEvents="none"
    />
  );
}

const fixed = StyleSheet.create({
  even: { flex: 1 },
  row: { flexGrow: 0, flexShrink: 0 },
});
