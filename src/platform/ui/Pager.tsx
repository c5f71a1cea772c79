import {
  Children,
  isValidElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

export interface PagerHandle {
  setPage(page: number): void;
  setPageWithoutAnimation(page: number): void;
  /** Whether a finger or its swing moves the pager. */
  isSwiped(): boolean;
}

export interface PagerProps {
  vertical?: boolean;
  /** The first page shown; read only when the pager is created. */
  initialPage?: number;
  /** Goes on from the last page to the first, and back. */
  infinity?: boolean;
  /** Of each page and of the pager: 180 high, and as wide as the window, or if vertical, as the box around it. */
  width?: number;
  /** With "auto" the pager is as high as its highest page; only one that is swiped sideways can be. */
  height?: number | 'auto';
  pageMargin?: number;
  /** False leaves it to its owner to move it: a finger on it scrolls the page. */
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The pages; empty entries are left out. */
  children?: ReactNode;
  /** The pager came to rest on a page, perhaps the same as before. */
  onPageSelected?: (page: number) => void;
  ref?: Ref<PagerHandle>;
}

/** Shows one page at a time and lets the user swipe to the next, sideways or upwards. */
export function Pager(props: PagerProps) {
  const {
    vertical = false,
    initialPage = 0,
    infinity = false,
    pageMargin = 0,
    style,
    onPageSelected,
  } = props;
  const window = useWindowDimensions();
  const width = props.width || window.width;
  const height = props.height || 180;
  const length = vertical ? Number(height) : width;
  const size = { width: vertical ? props.width || ('100%' as const) : width, height };

  const pages = Children.toArray(props.children).map((child, page) => ({
    key: isValidElement(child) ? String(child.key) : String(page),
    page,
    child,
  }));
  const first = pages.at(0);
  const last = pages.at(-1);
  // A copy at each end is what the user sees on the way round; then the real page takes its place.
  const entries =
    infinity && first && last
      ? [{ ...last, key: `${last.key}b` }, ...pages, { ...first, key: `${first.key}e` }]
      : pages;
  const before = infinity ? 1 : 0;

  const scroll = useRef<ScrollView>(null);
  const current = useRef(initialPage);
  /** Where the pager was last sent, so that a change of its size doesn't hold it back. */
  const target = useRef(initialPage);
  /** Some phones report a jump as if the pager had been swiped there. */
  const jumped = useRef(false);
  /** While a finger or its swing moves it, a page that is added must not take it back. */
  const isSwiped = useRef(false);
  const [start] = useState((initialPage + before) * length);

  const move = (page: number, animated: boolean) => {
    jumped.current = !animated;
    const at = (page + before) * length;
    scroll.current?.scrollTo({ [vertical ? 'y' : 'x']: at, animated });
  };

  const select = (index: number) => {
    const { page } = entries[index];
    onPageSelected?.(page);
    current.current = page;
    target.current = page;
    if (index !== page + before) move(page, false);
  };

  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x, y } = nativeEvent.contentOffset;
    const index = Math.min(Math.round((vertical ? y : x) / length), entries.length - 1);
    const wasJump = jumped.current && entries[index]?.page === current.current;
    jumped.current = false;
    if (index >= 0 && !wasJump) select(index);
  };

  const go = (page: number, animated: boolean) => {
    if (!entries[page + before]) return;
    target.current = page;
    move(page, animated);
    // No coming to rest is reported after a jump.
    if (!animated) select(page + before);
  };
  useImperativeHandle(props.ref, () => ({
    setPage: page => go(page, true),
    setPageWithoutAnimation: page => go(page, false),
    isSwiped: () => isSwiped.current,
  }));

  return (
    <ScrollView
      ref={scroll}
      horizontal={!vertical}
      pagingEnabled
      scrollEnabled={props.scrollEnabled}
      bounces={false}
      overScrollMode="never"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      nestedScrollEnabled
      contentOffset={vertical ? { x: 0, y: start } : { x: start, y: 0 }}
      style={[styles.pager, style, size]}
      onScrollBeginDrag={() => {
        jumped.current = false;
        isSwiped.current = true;
      }}
      onScrollEndDrag={() => {
        isSwiped.current = false;
      }}
      onMomentumScrollBegin={() => {
        isSwiped.current = true;
      }}
      onMomentumScrollEnd={event => {
        isSwiped.current = false;
        settle(event);
      }}
      onContentSizeChange={() => {
        if (!isSwiped.current) move(target.current, target.current !== current.current);
      }}
    >
      {entries.map(({ key, child }) => (
        <View key={key} style={[vertical && styles.centred, size, { padding: pageMargin }]}>
          {child}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pager: { flexGrow: 0 },
  centred: { justifyContent: 'center' },
});
