import type { ReactNode } from 'react';
import { Animated, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import type { ThemeNew } from '../theme';
import { useStyleNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { RefreshIndicator, type RefreshIndicatorProps } from './RefreshIndicator';
import { EDGE_HEIGHT, type EdgeWork, usePull } from './usePull';

const area: ViewStyle = { position: 'absolute', left: 0, right: 0 };

const createStyles = (theme: ThemeNew) =>
  ({
    wrapper: { flex: 1, overflow: 'hidden' },
    headerWrapper: { ...area, top: 0 },
    footerWrapper: { ...area, bottom: 0 },
    contentWrapper: { flex: 1, zIndex: 2, backgroundColor: theme.container_bg_color },
  }) satisfies Record<string, ViewStyle>;

interface PullRefreshProps {
  /** The content was pulled down at its top. The indicator stays until a returned promise settles. */
  onRefresh?: EdgeWork;
  /** The same for a pull upwards at the content's end. */
  onLoadMore?: EdgeWork;
  /** What the indicators show. They are told "pulling", "ready" and "refreshing". */
  indicator?: Omit<RefreshIndicatorProps, 'ref'>;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
  children?: ReactNode;
}

/** Scrolling content that can be pulled away from its ends. */
export function PullRefresh({ onRefresh, onLoadMore, indicator, style, styles, children }: PullRefreshProps) {
  const { wrapper, headerWrapper, footerWrapper, contentWrapper } = useStyleNew(createStyles, styles);
  const pull = usePull({ top: onRefresh, bottom: onLoadMore });
  // Drawn only while it can be seen, since its spinner always turns.
  const shown = <RefreshIndicator height={EDGE_HEIGHT} {...indicator} ref={pull.indicator} />;
  return (
    <View style={[wrapper, style]}>
      <View style={headerWrapper}>{pull.edge === 'top' && shown}</View>
      <View style={footerWrapper}>{pull.edge === 'bottom' && shown}</View>
      <Animated.View
        style={[contentWrapper, { transform: [{ translateY: pull.offset }] }]}
        {...pull.panHandlers}
      >
        <ScrollView {...pull.scrollProps} bounces={false} overScrollMode="never" scrollEventThrottle={16}>
          {children}
        </ScrollView>
      </Animated.View>
    </View>
  );
}
