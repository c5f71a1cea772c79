/*
 * Lays out a header that folds while the reader scrolls down and unfolds when he scrolls up, above
 * tabs with their sections. Scroll events compare the current offset with the one where the drag
 * or tab press began, and `show` turns the outcome into an animation. One animated value drives
 * both height and opacity. Offsets and the moving flag live in refs, as a change of them needs no
 * redraw.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { hasNotch, statusBarHeight } from '#/platform/screen';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { whenAtRest } from '#/platform/ui/whenAtRest';
import { FastImage, RefreshControl } from '#/ui/common/primitives';
import { Navigator } from '#/ui/common/tabs/Navigator';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { commonStyles } from '#/ui/sales/commonStyles';

export const HEADER_BLUE = colors.blue;
/** Where the header begins: below clock and battery, however high their strip is. */
export const HEADER_TOP = Math.max(30, statusBarHeight + 6);
/**
 * With a notch and a strip of 44: top 50, height max(106, 106) = 106. With a strip of 59: top 65,
 * height 121. At least 56 remain below the top.
 */
const HEADER_HEIGHT = Math.max(hasNotch ? 106 : 86, HEADER_TOP + 56);

interface Props {
  /** Above the tabs; it gives way while somebody reads on. */
  header: ReactNode;
  /** Sections, as `StoreDetailScaffold.Item`. */
  children: ReactNode;
  onRefresh?: () => void;
  onTab?: (index: number) => void;
  onScrollBeginDrag?: () => void;
  /** The page stands still again. */
  onRest?: () => void;
}

const COLLAPSED = statusBarHeight + 14;

/** A page of sections under a blue header. */
export function StoreDetailScaffold({ header, children, ...props }: Props) {
  /** 1 when the header shows, 0 when it is folded. */
  const [shown] = useState(() => new Animated.Value(1));
  // Changes when the animation starts, so a folding header stops taking presses at once.
  const [isShown, setIsShown] = useState(true);
  const isMoving = useRef(false);
  const place = useRef(0);
  /** Where the last drag, or press on a tab, has begun. */
  const moveStart = useRef(0);

  const show = (next: boolean) => {
    // A wish that comes during a movement is dropped, not queued; a later scroll event has to ask
    // again.
    if (isMoving.current || isShown === next) return;
    isMoving.current = true;
    setIsShown(next);
    // The native driver can't animate `height`, a layout property.
    Animated.timing(shown, { toValue: next ? 1 : 0, duration: 200, useNativeDriver: false }).start(() => {
      isMoving.current = false;
    });
  };

  // With a strip of 44 and a notch it runs from 58 to 106, and is 82 halfway.
  const height = shown.interpolate({ inputRange: [0, 1], outputRange: [COLLAPSED, HEADER_HEIGHT] });
  return (
    <View style={commonStyles.page}>
      <LightStatusBar />
      <Animated.View style={[styles.header, { height }]}>
        <FastImage source={blueGradient} resizeMode="stretch" style={styles.image} />
        <Animated.View pointerEvents={isShown ? 'auto' : 'none'} style={[styles.content, { opacity: shown }]}>
          {header}
        </Animated.View>
      </Animated.View>
      <Navigator
        tabProps={tabLook}
        refreshControl={<RefreshControl onRefresh={props.onRefresh} />}
        onPress={(_, index) => {
          // Sets the start to the present offset, so scrolling that follows the press isn't
          // measured from an old drag.
          moveStart.current = place.current;
          props.onTab?.(index);
        }}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          place.current = contentOffset.y;
          // From a drag begun at 120, offset 150 folds the header and 100 shows it; at 120 itself
          // nothing changes.
          if (place.current !== moveStart.current) show(place.current < moveStart.current);
        }}
        onScrollBeginDrag={({ nativeEvent }) => {
          moveStart.current = nativeEvent.contentOffset.y;
          props.onScrollBeginDrag?.();
        }}
        {...whenAtRest(() => props.onRest?.())}
      >
        {children}
      </Navigator>
    </View>
  );
}

StoreDetailScaffold.Item = Navigator.Item;

const tabLook = {
  autoWidth: true,
  scrollEnable: true,
  backgroundColor: HEADER_BLUE,
  underlineType: 'underLabel',
  underlineWidth: 0,
  styles: {
    tab: { height: 30, paddingHorizontal: 12 },
    activeTextStyle: { fontSize: 14, color: colors.white },
    inActiveTextStyle: { fontSize: 14, color: colors.white },
    underline: { bottom: 4, backgroundColor: colors.white },
  },
} as const;

/**
 * Image and content keep the full height while the box around them shrinks; `overflow: 'hidden'`
 * cuts them off instead of squeezing them.
 */
const styles = StyleSheet.create({
  header: { overflow: 'hidden', backgroundColor: HEADER_BLUE },
  image: { position: 'absolute', top: 0, left: 0, right: 0, height: HEADER_HEIGHT },
  content: { height: HEADER_HEIGHT, paddingTop: HEADER_TOP, paddingHorizontal: 16 },
});
