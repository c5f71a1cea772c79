import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type ScrollView as ScrollElement,
  type StyleProp,
  type View as ViewElement,
} from 'react-native';
import { clamp } from '#/platform/numbers';
import { useAnimatedValue } from '#/ui/base/theme/hooks';
import { endAboveEdge } from '../layout/measures';
import { CStyleSheet, ScrollView, type ScrollViewProps, View, type ViewProps } from '../primitives';
import type { ViewStyle } from '../theme/resolve';
import type { TabsHandle } from './types';
import { UnderlineTabs, type UnderlineTabsProps } from './UnderlineTabs';
import { useSections } from './useSections';

export interface Section {
  /** The text of its tab. */
  label?: string | number;
  /** Handed back with the tab. */
  value?: unknown;
}

interface NavigatorItemProps extends Section, Omit<ViewProps, 'ref'> {
  /** The navigator's own, to measure the section. */
  ref?: Ref<ViewElement>;
}

/** A section of a navigator. */
function NavigatorItem({ label: _label, value: _value, ...view }: NavigatorItemProps) {
  return <View {...view} />;
}

const isSection = (child: ReactNode): child is ReactElement<NavigatorItemProps> =>
  isValidElement(child) && child.type === NavigatorItem;

export interface NavigatorHandle {
  /** Does what a press on that tab does. */
  updateTab(index: number): void;
  /** Marks the tab of the section at a scroll offset. */
  moveIndicator(offset: number): void;
  /** Scrolls the page itself; the marked tab follows. */
  scrollTo(to: { y: number; animated?: boolean }): void;
}

export interface NavigatorProps extends Omit<ScrollViewProps, 'ref'> {
  /**
   * "opacity": the tabs lie over the top of the page and fade in while it scrolls.
   * "scroll": the header can scroll away even if the page is short.
   */
  animationType?: 'none' | 'opacity' | 'scroll';
  /** Above the tabs. */
  header?: ReactNode;
  /** False leaves the tabs out: only the sections show. */
  hasTabs?: boolean;
  tabProps?: Omit<UnderlineTabsProps<Section>, 'tabs' | 'activeTab' | 'onPress' | 'onChange' | 'ref'>;
  /** Of the box around the tabs; not with "scroll". */
  tabsWrap?: StyleProp<ViewStyle>;
  /** Stays with the tabs, below them. */
  belowTabs?: ReactNode;
  /** Below the sections; with "scroll" on a ground of `fixColor` that fills a short page. */
  fix?: ReactNode;
  fixColor?: ViewStyle['backgroundColor'];
  /** The section to open with. */
  initialTab?: number;
  /** Any tab was pressed, also by the code. */
  onPress?: (section: Section, index: number) => void;
  /** Another tab was pressed. */
  onChange?: (section: Section, index: number) => void;
  onRef?: (navigator: NavigatorHandle) => void;
}

/** A page of sections under a bar of tabs that names them. */
export function Navigator({
  animationType,
  header,
  hasTabs = true,
  tabProps,
  tabsWrap,
  belowTabs,
  fix,
  fixColor,
  initialTab,
  onPress,
  onChange,
  onRef,
  children,
  contentContainerStyle,
  ...page
}: NavigatorProps) {
  const floats = animationType === 'opacity';
  const hidesHeader = animationType === 'scroll';
  const scroll = useRef<ScrollElement>(null);
  const bar = useRef<TabsHandle>(null);
  const barHeight = useRef(44);
  const sections = useSections();
  const toOpen = useRef(initialTab);
  // While the page scrolls to a pressed tab, the sections that it passes don't count.
  const passing = useRef(false);
  const [pageHeight, setPageHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  const opacity = useAnimatedValue().current;
  const [invisible, setInvisible] = useState(floats);

  const tabs: Section[] = [];
  const content = Children.map(children, child => {
    if (!isSection(child)) return child;
    const { label, value } = child.props;
    const index = tabs.push({ label, value }) - 1;
    return cloneElement(child, { ref: sections.refOf(index) });
  });

  const goTo = (index: number) => {
    onPress?.(tabs[index], index);
    const top = sections.topOf(index);
    if (top === undefined) return;
    passing.current = true;
    scroll.current?.scrollTo({ y: floats && index === 0 ? top : top - barHeight.current });
  };
  const open = (index: number) => {
    goTo(index);
    bar.current?.updateTab(index);
  };
  const mark = (offset: number, isEnd = false) => {
    const first = sections.at(floats && offset < barHeight.current ? offset : offset + barHeight.current);
    const marked = bar.current?.currentIndex() ?? 0;
    // Sections that are too short to come up are reached with the end of the page.
    const index = isEnd ? Math.max(first, marked > first ? marked : tabs.length - 1) : first;
    if (index !== marked) bar.current?.updateTab(index);
  };

  const latest = useRef({ open, mark, onRef });
  latest.current = { open, mark, onRef };
  useEffect(() => {
    latest.current.onRef?.({
      updateTab: index => latest.current.open(index),
      moveIndicator: offset => latest.current.mark(offset),
      scrollTo(to) {
        passing.current = false;
        scroll.current?.scrollTo(to);
      },
    });
  }, []);

  const headerBox = isValidElement(header) && (
    <View key="header" onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
      {header}
    </View>
  );
  const tabBar = (
    // What sticks to the top gets its style as it stands, so the theme's values are named one level below.
    <Animated.View
      key="tabs"
      // What sticks to the top on a phone takes over the style alone.
      style={[
        floats && { position: 'absolute', top: 0, left: 0, right: 0, opacity },
        { pointerEvents: floats && invisible ? 'none' : 'auto' },
      ]}
      onLayout={({ nativeEvent }) => {
        barHeight.current = nativeEvent.layout.height;
      }}
    >
      {hasTabs && tabs.length > 0 && (
        <View style={[styles.tabs, !hidesHeader && tabsWrap]}>
          <UnderlineTabs
            {...tabProps}
            ref={bar}
            tabs={tabs}
            onPress={(_, index) => goTo(index)}
            onChange={onChange}
          />
        </View>
      )}
      {belowTabs}
    </Animated.View>
  );

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={5}
      stickyHeaderIndices={[headerBox && !floats ? 1 : 0]}
      {...page}
      ref={scroll}
      contentContainerStyle={[
        endAboveEdge,
        contentContainerStyle,
        hidesHeader && { minHeight: pageHeight + headerHeight },
      ]}
      onLayout={event => {
        setPageHeight(event.nativeEvent.layout.height);
        page.onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        sections.measure(index => {
          // Tabs that a page draws itself are there only after the first drawing.
          if (!toOpen.current || index !== toOpen.current || !barHeight.current) return;
          toOpen.current = undefined;
          latest.current.open(index);
        });
        page.onContentSizeChange?.(width, height);
      }}
      onScroll={event => {
        const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
        const offset = contentOffset.y;
        if (floats) {
          opacity.setValue(clamp(offset / barHeight.current, 0, 1));
          setInvisible(offset <= 0);
        }
        if (!passing.current)
          mark(offset, offset > 0 && offset + layoutMeasurement.height >= contentSize.height - 1);
        page.onScroll?.(event);
      }}
      onScrollBeginDrag={event => {
        passing.current = false;
        page.onScrollBeginDrag?.(event);
      }}
      onMomentumScrollEnd={event => {
        passing.current = false;
        page.onMomentumScrollEnd?.(event);
      }}
    >
      {floats ? [tabBar, headerBox] : [headerBox, tabBar]}
      {content}
      {hidesHeader ? <View style={[styles.end, { backgroundColor: fixColor }]}>{fix}</View> : fix}
    </ScrollView>
  );
}

Navigator.Item = NavigatorItem;

const styles = CStyleSheet.create({
  tabs: { flexDirection: 'row', alignItems: 'center', backgroundColor: '$container_bg_color' },
  end: { flexGrow: 1 },
});
