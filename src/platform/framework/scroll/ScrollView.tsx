/*
 * Draws a react-native-web scroll view and leaves its motion to one Scroller, made when the view
 * mounts and removed when it unmounts. The Scroller reads the props through a ref that each render
 * refreshes, so new handlers and settings reach it without a new one. Effects run in the order
 * they are written: the Scroller and the element's methods must exist before the ref is handed out
 * and the starting offset is applied.
 */
import { Children, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView as WebScrollView } from 'react-native-web';
import './finger';
import { HoldPage, useHold } from '../../ui/HoldPage';
import { Scroller } from './Scroller';

interface Target {
  x?: number;
  y?: number;
  animated?: boolean;
}

/** The scrolling element, which bears the framework's methods. */
type ScrollNode = Omit<HTMLElement, 'scrollTo'> & {
  scrollTo(target?: Target): void;
  scrollToEnd(options?: Pick<Target, 'animated'>): void;
  getScrollResponder(): ScrollNode;
};

export function ScrollView({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollNode> }) {
  const { contentOffset, pagingEnabled, children, ...rest } = props;
  const [scrollEnabled, hold] = useHold(props.scrollEnabled);
  const node = useRef<ScrollNode>(null);
  const scroller = useRef<Scroller>(null);
  const latest = useRef(props);
  latest.current = { ...props, scrollEnabled };

  useLayoutEffect(() => {
    const view = node.current as ScrollNode;
    const motion = new Scroller(view as unknown as HTMLElement, () => latest.current);
    scroller.current = motion;
    view.scrollTo = ({ x = 0, y = 0, animated = true } = {}) => {
      // A glide takes one axis and ignores the other value; a jump sets both.
      if (animated) motion.glideTo(motion.horizontal ? x : y);
      else motion.jump(x, y);
    };
    view.scrollToEnd = ({ animated } = {}) =>
      view.scrollTo({ [motion.horizontal ? 'x' : 'y']: motion.limit, animated });
    view.getScrollResponder = () => view;
    return () => motion.remove();
  }, []);
  useImperativeHandle(ref, () => node.current as ScrollNode, []);

  // Compared as numbers, so a new object with the same offset doesn't make the view jump back.
  const { x, y } = contentOffset ?? {};
  useLayoutEffect(() => {
    const content = node.current?.lastElementChild;
    // An offset of 0 counts as given, and an axis left out becomes 0 in the jump.
    if (!content || (x === undefined && y === undefined)) return;
    // Called before the first drawing, and again should the content get its size only later.
    const observer = new ResizeObserver(([{ contentRect }]) => {
      if (!contentRect.width || !contentRect.height) return;
      scroller.current?.jump(x, y);
      // Once only, or content that grows later would throw the reader back to the start.
      observer.disconnect();
    });
    observer.observe(content);
    return () => observer.disconnect();
  }, [x, y]);

  return (
    <HoldPage value={hold}>
      <WebScrollView
        {...rest}
        scrollEnabled={scrollEnabled}
        ref={node as never}
        // Phones report every frame and lay their thin bars over the content.
        scrollEventThrottle={props.scrollEventThrottle || 1}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
      >
        {/* Sticky children are counted without the empty ones. */}
        {props.stickyHeaderIndices ? Children.toArray(children) : children}
      </WebScrollView>
    </HoldPage>
  );
}
