import {
  type ComponentType,
  createContext,
  type ReactElement,
  type Ref,
  useContext,
  useImperativeHandle,
  useRef,
} from 'react';
import type { ScrollViewProps } from 'react-native';
import * as web from 'react-native-web';
import { RefreshControl } from './RefreshControl';
import { ScrollView } from './ScrollView';

// Lists draw their next rows in an idle moment of the browser, of which a busy one has none while the wheel turns.
const page = globalThis.window;
const whenIdle = page?.requestIdleCallback;
if (whenIdle) page.requestIdleCallback = (task, options) => whenIdle(task, { timeout: 100, ...options });

interface ScrollProps extends ScrollViewProps {
  ref?: Ref<never>;
  refreshing?: boolean | null;
  onRefresh?: (() => void) | null;
  progressViewOffset?: number;
}

/** The direction in which the list around a component scrolls. */
const Around = createContext<'horizontal' | 'vertical' | undefined>(undefined);

/** A list in a list of the same direction scrolls with that one, as on phones. */
function NestedFrame({ ref, ...props }: ScrollProps) {
  const view = useRef<HTMLElement>(null);
  // The list looks for its scrolling element every 50 ms until it finds one.
  useImperativeHandle(ref, () => {
    const getScrollableNode = () => view.current;
    return Object.assign(view.current as never, { getScrollableNode });
  }, []);
  return <web.View {...props} ref={view as never} />;
}

function ListFrame({ refreshing, onRefresh, progressViewOffset, ...props }: ScrollProps) {
  const direction = props.horizontal ? 'horizontal' : 'vertical';
  if (useContext(Around) === direction) return <NestedFrame {...props} />;
  const control = onRefresh && (
    <RefreshControl
      refreshing={refreshing === true}
      onRefresh={onRefresh}
      progressViewOffset={progressViewOffset}
    />
  );
  return (
    <Around.Provider value={direction}>
      <ScrollView {...props} refreshControl={props.refreshControl ?? (control || undefined)} />
    </Around.Provider>
  );
}

interface ListProps {
  data?: ArrayLike<unknown> | null;
  sections?: readonly unknown[];
  getItemCount?: (data: unknown) => number;
  onEndReached?: unknown;
  renderScrollComponent?: (props: ScrollProps) => ReactElement;
  scrollEventThrottle?: number;
}

const renderFrame = (props: ScrollProps) => <ListFrame {...props} />;

function repaired<List>(Original: List): List {
  const WebList = Original as unknown as ComponentType<ListProps>;
  function RepairedList(props: ListProps) {
    const { data, sections, getItemCount } = props;
    const rows = getItemCount?.(data) ?? (sections ?? data)?.length;
    return (
      <WebList
        scrollEventThrottle={1}
        renderScrollComponent={renderFrame}
        {...props}
        // An empty list would ask for its second page before it has the first.
        onEndReached={rows ? props.onEndReached : undefined}
      />
    );
  }
  return RepairedList as unknown as List;
}

export const FlatList = repaired(web.FlatList);
export const SectionList = repaired(web.SectionList);
export const VirtualizedList = repaired(web.VirtualizedList);
