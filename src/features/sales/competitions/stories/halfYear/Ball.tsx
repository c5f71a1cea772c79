/*
 * Draws a ball from stacked pictures and animates it while a wish is being drawn. Two layers swing
 * at different speeds and the lower light dims once, all run by hooks in here that start and stop
 * with isDrawing. The move forward is not run here: the parent drives approach, and the ball only
 * derives its position, size and upper light from it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { FastImage } from '#/ui/common/primitives';
import { picture } from './picture';

interface Props {
  /** Its layers turn meanwhile. */
  isDrawing: boolean;
  /** From 0 to 1: it comes forward, to where the wish appears, and lights up. */
  approach: Animated.Value;
}

/** The ball that knows what to wish the user. */
export function Ball({ isDrawing, approach }: Props) {
  // The way out takes 760 ms here and 860 ms for the upper part, while the way back takes 1240 ms
  // for both. The rounds last 2000 and 2100 ms, so the two drift apart instead of moving in step.
  const middle = useSwing(isDrawing, 97, 760);
  const upper = useSwing(isDrawing, -66, 860);
  const glow = useDimming(isDrawing);
  // Maps approach onto a range of its own for each property. Halfway, at 0.5, the ball has risen
  // by 29 and is 1.25 times its size.
  const towards = (from: number, to: number) =>
    approach.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  return (
    <Animated.View
      style={[styles.ball, { transform: [{ translateY: towards(0, -58) }, { scale: towards(1, 1.5) }] }]}
    >
      <Layer name="light_down" style={{ opacity: glow }} />
      <FastImage source={picture('ball/ball_down')} style={StyleSheet.absoluteFill} />
      <Layer name="ball_middle" style={middle} />
      <Animated.View style={[StyleSheet.absoluteFill, upper]}>
        <FastImage source={picture('ball/ball_up')} style={StyleSheet.absoluteFill} />
        <FastImage source={picture('ball/light_up')} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Layer name="light_high" style={{ opacity: approach, transform: [{ scale: towards(0.4, 1) }] }} />
    </Animated.View>
  );
}

/**
 * The given style comes last, so it can override the fixed one. Animated.Image is needed because
 * these styles hold animated values, which a plain image can't follow.
 */
const Layer = ({ name, style }: { name: string; style: object }) => (
  <Animated.Image source={picture(`ball/${name}`)} style={[styles.layer, style]} />
);

/** Turns so many degrees and back, again and again. */
function useSwing(isOn: boolean, degrees: number, duration: number) {
  // The initializer runs once, so the same animated value survives re-rendering; a new one each
  // time would throw the angle back to 0.
  const [angle] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOn) return undefined;
    const run = Animated.loop(
      Animated.sequence([
        Animated.timing(angle, { toValue: degrees, duration, useNativeDriver: true }),
        Animated.timing(angle, { toValue: 0, duration: 1240, useNativeDriver: true }),
      ]),
    );
    run.start();
    // Without this the endless loop would go on after drawing ends or the ball is unmounted.
    return () => run.stop();
  }, [angle, isOn, degrees, duration]);
  // A rotation needs a string with a unit, so the number is mapped one to one onto degrees: 97
  // becomes '97deg'. The range reaches below zero for the upper part, which turns to -66.
  const rotate = angle.interpolate({ inputRange: [-360, 360], outputRange: ['-360deg', '360deg'] });
  return { transform: [{ rotate }] };
}

/** Goes out and comes back, once. */
function useDimming(isOn: boolean) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isOn) return undefined;
    // Takes 1480 + 1440 = 2920 ms. ForecastPage waits 2600 ms and then brings the ball forward in
    // 320 ms, so the light is back in full just as the ball arrives.
    const run = Animated.sequence([
      Animated.timing(opacity, { toValue: 0.01, duration: 1480, useNativeDriver: true }),
      Animated.timing(opacity, { toValue: 1, duration: 1440, useNativeDriver: true }),
    ]);
    run.start();
    return () => run.stop();
  }, [opacity, isOn]);
  return opacity;
}

const SIZE = 180;

const styles = StyleSheet.create({
  ball: { position: 'absolute', top: 150, width: SIZE, height: SIZE },
  layer: { position: 'absolute', width: SIZE, height: SIZE },
});
