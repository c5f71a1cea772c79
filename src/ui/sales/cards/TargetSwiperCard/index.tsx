/*
 * Shows targets as cards in a carousel that moves on every five seconds, with dots if there is
 * more than one. The carousel needs a fixed height, so each card reports its own after layout and
 * the state cardHeight follows, starting from a guess. Presses on a card's link come back to the
 * caller with the target and its place.
 */
import { useState } from 'react';
import type { StyleProp } from 'react-native';
import { Carousel } from '#/ui/common/carousel/Carousel';
import { CStyleSheet, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { TargetCard, type TargetCardData } from './TargetCard';

export interface TargetSwiperCardProps<Target extends TargetCardData> {
  data?: readonly Target[];
  /** "查看详情" was pressed. */
  onClick?: (target: Target, index: number) => void;
  dotColor?: string;
  activeDotColor?: string;
  style?: StyleProp<ViewStyle>;
  /** Of the dots, and of each card. */
  styles?: StyleOverrides;
}

const ROOM_FOR_DOTS = 24;

/** Someone's targets, one after the other. */
export function TargetSwiperCard<Target extends TargetCardData>(props: TargetSwiperCardProps<Target>) {
  const { data = [], onClick, dotColor, activeDotColor } = props;
  const styles = useStyles(defaults, props.styles);
  // A guess until the first card has been laid out.
  const [cardHeight, setCardHeight] = useState(155);
  // Has to stay below the hooks, which React needs in the same order on each render, whether there
  // is data or not.
  if (data.length === 0) return null;
  const hasDots = data.length > 1;
  return (
    <View style={props.style}>
      <Carousel
        autoplayTimeout={5000}
        height={cardHeight + (hasDots ? ROOM_FOR_DOTS : 0)}
        showIndicators={hasDots}
        renderIndicators={active => (
          <View style={styles.paginationStyle} pointerEvents="none">
            {data.map((_, index) => (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
                key={index}
                style={
                  index === active
                    ? [styles.activeDotView, activeDotColor && { backgroundColor: activeDotColor }]
                    : [styles.dotView, dotColor && { backgroundColor: dotColor }]
                }
              />
            ))}
          </View>
        )}
      >
        {data.map((target, index) => (
          <TargetCard
            // biome-ignore lint/suspicious/noArrayIndexKey: two targets may read alike
            key={index}
            data={target}
            styles={props.styles}
            onClickMore={() => onClick?.(target, index)}
            onLayout={({ nativeEvent }) => {
              // Read here because React may run the updater below later.
              const { height } = nativeEvent.layout;
              // The first card sets the height outright, so it can fall below the guess; the
              // others only raise it. Reports of 140, 160 and 150 in that order turn 155 into 140,
              // 160 and 160. The updater form lets several reports in one batch build on each
              // other.
              setCardHeight(most => (index === 0 ? height : Math.max(most, height)));
            }}
          />
        ))}
      </Carousel>
    </View>
  );
}

/**
 * With its margins a dot takes 9 in height. Over the bottom offset of 11 that ends at 20, within
 * ROOM_FOR_DOTS.
 */
const dot = {
  width: 4,
  height: 3,
  margin: 3,
  borderRadius: 1.5,
  backgroundColor: '$container_bg_color',
} as const;

const defaults = CStyleSheet.create({
  paginationStyle: {
    position: 'absolute',
    bottom: 11,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
  },
  dotView: dot,
  activeDotView: { ...dot, width: 11 },
});

export { TargetCard, type TargetCardData } from './TargetCard';
