import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { FlatList as FrameworkList } from 'react-native';
import { CurrentPage } from '#/platform/navigation';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  FlatList,
  type FlatListProps,
  RefreshControl,
  Text,
  View,
} from '../primitives';
import { textOrElement } from '../primitives/textOrElement';
import type { StyleOverrides } from '../theme/mergeStyles';
import { useStyles, useTheme } from '../theme/Provider';
import type { ListAdapter, LoadStatus } from './ListAdapter';
import { listStyles } from './listStyles';
import { useNextPage } from './useNextPage';

export interface StateFlatListProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'refreshing'> {
  adapter: ListAdapter<Row>;
  styles?: StyleOverrides<typeof listStyles>;
  /** A text, or an element in its place. */
  emptyText?: ReactNode;
  loadMoreText?: string;
  loadAllText?: string;
  emptyLoadFailText?: string;
  addLoadFailText?: string;
  addLoadingIndicatorProps?: ActivityIndicatorProps;
  emptyLoadingIndicatorProps?: ActivityIndicatorProps;
  /** False keeps the place in the list when its rows have been loaded anew. */
  isAutoScrollToTopAfterReload?: boolean;
}

/** Nobody sees it. A browser tells nothing of what has no size. */
const styleOfEnd = { position: 'absolute', top: 0, width: 1, height: 1 } as const;

/** Follows the adapter and its copies, whether or not the page keeps the copy that a change gives it. */
export function useLoadStatus(adapter: { loadStatus: LoadStatus; views: Set<(status: LoadStatus) => void> }) {
  const [heard, setHeard] = useState({ adapter, status: adapter.loadStatus });
  useLayoutEffect(() => {
    const hear = (status: LoadStatus) => setHeard({ adapter, status });
    adapter.views.add(hear);
    return () => {
      adapter.views.delete(hear);
    };
  }, [adapter]);
  return heard.adapter === adapter ? heard.status : adapter.loadStatus;
}

/** Without it the list takes the size of what stands there for its own, and knows no more how many rows it has room for. */
const InPlaceOfRows = ({ children }: { children: ReactNode }) => children;

/** The page above still goes from the screen when it has handed back what the list is to show. */
const LEAVING_MS = 500;

function useIsCovered() {
  const page = useContext(CurrentPage);
  const isCovered = useRef(false);
  useEffect(() => {
    let leaving: ReturnType<typeof setTimeout> | undefined;
    const change = (covered: boolean) => {
      isCovered.current = covered;
    };
    const stops = [
      page?.addListener('blur', () => {
        clearTimeout(leaving);
        change(true);
      }),
      page?.addListener('focus', () => {
        leaving = setTimeout(change, LEAVING_MS, false);
      }),
      () => clearTimeout(leaving),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [page]);
  return isCovered;
}

/** The rows of a `ListAdapter`, with what its load status has to say below them or in their place. */
export function StateFlatList<Row>({
  adapter,
  styles: overrides,
  emptyText = '列表数据为空',
  loadMoreText = '上拉加载更多',
  loadAllText = '已加载到底',
  emptyLoadFailText = '加载失败，请检查网络后重试',
  addLoadFailText = '加载失败，上拉刷新重试',
  addLoadingIndicatorProps,
  emptyLoadingIndicatorProps,
  isAutoScrollToTopAfterReload = true,
  contentContainerStyle,
  onEndReached,
  onEndReachedThreshold,
  onRefresh,
  renderItem,
  onLayout,
  onContentSizeChange,
  onScrollBeginDrag,
  onScrollEndDrag,
  onMomentumScrollEnd,
  ref,
  ...rest
}: StateFlatListProps<Row>) {
  const { theme } = useTheme();
  const styles = useStyles(listStyles, overrides);
  const status = useLoadStatus(adapter);
  const { rows } = adapter;
  const threshold = onEndReachedThreshold || 0.1;
  const nextPage = useNextPage({ rows, status, onEndReached, threshold });

  const list = useRef<FrameworkList<Row>>(null);
  useImperativeHandle(ref as Ref<FrameworkList<Row>>, () => list.current as FrameworkList<Row>);
  const isReloading = status === 'reloading';
  const wasReloading = useRef(isReloading);
  /** While it loads anew, a complete list still has nothing more to come. */
  const wasComplete = useRef(false);
  const isComplete = status === 'loadAll' || (isReloading && wasComplete.current);
  useLayoutEffect(() => {
    wasComplete.current = isComplete;
    if (wasReloading.current && !isReloading && isAutoScrollToTopAfterReload)
      list.current?.scrollToOffset({ offset: 0, animated: false });
    wasReloading.current = isReloading;
  }, [isReloading, isComplete, isAutoScrollToTopAfterReload]);

  const isCovered = useIsCovered();
  const isEmpty = rows.length === 0;
  useLayoutEffect(() => {
    // Below another page, Android keeps the place where the rows were, and those that come next show white.
    if (isEmpty && isCovered.current) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isEmpty, isCovered]);

  const footer = () => {
    if (status === 'addLoading')
      return (
        <ActivityIndicator
          color="$text_color_hint"
          style={styles.addLoadingActivityIndicator}
          {...addLoadingIndicatorProps}
        />
      );
    if (status === 'addLoadFail')
      return (
        <Text
          accessibilityRole="button"
          style={styles.addLoadFailText}
          onPress={() => onEndReached?.({ distanceFromEnd: 0 })}
        >
          {addLoadFailText}
        </Text>
      );
    if (!rows.length) return null;
    if (isComplete) return <Text style={styles.textLoadAll}>{loadAllText}</Text>;
    return <Text style={styles.textLoadMore}>{loadMoreText}</Text>;
  };

  const empty = () => {
    if (status === 'emptyLoading' || isReloading)
      return (
        <ActivityIndicator
          size="large"
          color="$text_color_hint"
          style={styles.emptyLoadingActivityIndicator}
          {...emptyLoadingIndicatorProps}
        />
      );
    if (status === 'emptyLoadFail')
      return (
        <Text
          accessibilityRole={onRefresh ? 'button' : undefined}
          style={styles.emptyLoadFailText}
          onPress={onRefresh ?? undefined}
        >
          {emptyLoadFailText}
        </Text>
      );
    return textOrElement(emptyText, styles.textEmpty);
  };

  return (
    <FlatList
      data={rows}
      refreshControl={
        onRefresh ? (
          <RefreshControl
            progressViewOffset={rest.progressViewOffset}
            refreshing={isReloading && rows.length > 0}
            onRefresh={onRefresh}
            colors={[theme.$primary_color]}
            tintColor={theme.$text_color_hint}
            progressBackgroundColor={theme.$container_bg_color}
          />
        ) : undefined
      }
      initialNumToRender={4}
      windowSize={7}
      // An element isn't mounted anew at each drawing, as a component made here would be; the types lack it.
      ItemSeparatorComponent={(<View style={styles.itemSeparator} />) as never}
      ListFooterComponent={onEndReached ? footer() : null}
      ListEmptyComponent={<InPlaceOfRows>{empty()}</InPlaceOfRows>}
      contentContainerStyle={[styles.contentContainerStyle, contentContainerStyle]}
      {...rest}
      ref={list}
      onEndReachedThreshold={threshold}
      onEndReached={onEndReached && nextPage.onEndReached}
      renderItem={
        renderItem &&
        (row => (
          <>
            {renderItem(row)}
            {row.index === rows.length - 1 && (
              <View key={nextPage.set} style={styleOfEnd} onLayout={nextPage.onRowsLaidOut} />
            )}
          </>
        ))
      }
      onLayout={event => {
        nextPage.onLayout(event);
        onLayout?.(event);
      }}
      onContentSizeChange={(width, height) => {
        nextPage.onContentSizeChange(width, height);
        onContentSizeChange?.(width, height);
      }}
      onScrollBeginDrag={event => {
        nextPage.onScrollBeginDrag();
        onScrollBeginDrag?.(event);
      }}
      onScrollEndDrag={event => {
        nextPage.onScrollEndDrag(event);
        onScrollEndDrag?.(event);
      }}
      onMomentumScrollEnd={event => {
        nextPage.onMomentumScrollEnd(event);
        onMomentumScrollEnd?.(event);
      }}
    />
  );
}
