import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { CheckGoodsCard, type CheckGoodsCardProps } from '#/shell/driver/widgets/CheckGoodsCard';
import type { GoodsRow } from './records';

interface Props extends CheckGoodsCardProps {
  goodsData: GoodsRow;
}

const OUT_OF_VIEW = 3000;

/** A goods row that slides out of view when its record says so, and back should it no longer do. */
export function MainCheckGoodsCard(props: Props) {
  const [shift] = useState(() => new Animated.Value(0));
  const isGoing = props.goodsData.config === 'remove';
  useEffect(() => {
    if (!isGoing) return undefined;
    Animated.timing(shift, { toValue: OUT_OF_VIEW, duration: 500, useNativeDriver: true }).start();
    return () => shift.setValue(0);
  }, [isGoing, shift]);
  return (
    <Animated.View style={{ transform: [{ translateX: shift }] }}>
      <CheckGoodsCard {...props} />
    </Animated.View>
  );
}
