import { type ReactElement, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutRectangle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { ThemeNew } from './theme';
import { useAnimatedValue, useMount, useStyleNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const square = (side: number) => ({ width: side, height: side });

const createStyles = (theme: ThemeNew) => ({
  sizeStyle: square(theme.loading_size),
  circle: { borderRadius: theme.loading_size / 2, borderWidth: theme.loading_indicator_width },
  foreground: { borderColor: theme.primary_color },
  background: { borderColor: theme.text_color_hint },
  foregroundWrapper: { ...StyleSheet.absoluteFill, zIndex: 2 },
  foregroundClipper: { ...square(theme.loading_size / 2), overflow: 'hidden' } satisfies ViewStyle,
});

export interface LoadingProps {
  /** Whether the spinner turns. Only its first value counts. */
  animating?: boolean;
  size?: number;
  indicatorWidth?: number;
  foregroundColor?: string;
  backgroundColor?: string;
  /** Milliseconds per turn. */
  duration?: number;
  /** Draws what turns instead of the ring. The spinner then takes its size. */
  renderLoading?: () => ReactElement;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A ring with a coloured quarter, turning for as long as it is there. */
export function Loading({ animating = true, duration = 800, size, renderLoading, ...props }: LoadingProps) {
  const styles = useStyleNew(createStyles, props.styles);
  const turn = useAnimatedValue().current;
  const [drawn, setDrawn] = useState<LayoutRectangle>();

  useMount(() => {
    if (!animating) return;
    // Lists wait for interactions to end before they draw further rows, and this one never ends.
    const once = { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true, isInteraction: false };
    Animated.loop(Animated.timing(turn, once)).start();
  });

  const side = size ? square(size) : undefined;
  const ring = [
    styles.circle,
    size ? { borderRadius: size / 2 } : undefined,
    props.indicatorWidth ? { borderWidth: props.indicatorWidth } : undefined,
  ];
  const { foregroundColor, backgroundColor } = props;
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View
      style={[
        styles.sizeStyle,
        side,
        props.style,
        renderLoading && drawn && { width: drawn.width, height: drawn.height },
      ]}
    >
      <Animated.View style={[own.fill, { transform: [{ rotate }] }]}>
        {renderLoading ? (
          <View style={own.custom} onLayout={event => setDrawn(event.nativeEvent.layout)}>
            {renderLoading()}
          </View>
        ) : (
          <>
            <View style={styles.foregroundWrapper}>
              <View style={[styles.foregroundClipper, size ? square(size / 2) : undefined]}>
                <View
                  style={[
                    styles.sizeStyle,
                    side,
                    ring,
                    styles.foreground,
                    foregroundColor ? { borderColor: foregroundColor } : undefined,
                  ]}
                />
              </View>
            </View>
            <View
              style={[
                own.fill,
                ring,
                styles.background,
                backgroundColor ? { borderColor: backgroundColor } : undefined,
              ]}
            />
          </>
        )}
      </Animated.View>
    </View>
  );
}

const own = StyleSheet.create({ fill: { flex: 1 }, custom: { alignSelf: 'flex-start' } });
