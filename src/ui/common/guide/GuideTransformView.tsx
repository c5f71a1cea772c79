/*
 * Dims the page around one lit element and moves that opening along with the guide. useGuideSteps
 * gives the current element, its measured frame and the ways on; each new frame starts a glide and
 * decides where the texts stand. Until a frame is known the texts are left out and the opening
 * stays where it was. A press on the overlay moves on; on the lit element it also runs that
 * element's handler, if it has one.
 */
import { cloneElement, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet } from 'react-native';
import { endingAt } from '#/platform/ui/endingAt';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../layout/measures';
import { CStyleSheet, Text, TouchableWithoutFeedback, View } from '../primitives';
import type { ViewStyle } from '../theme/resolve';
import { type GuideViewProps, useGuideSteps } from './useGuideSteps';

interface FlatDescProps {
  /**
   * A single text and a list are drawn alike. Each text serves as its own key, so the texts of one
   * list must differ.
   */
  data?: string | readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** Texts on the dark. */
export const FlatDesc = ({ data = [], style }: FlatDescProps) => (
  <View style={style}>
    {[data].flat().map(text => (
      <Text key={text} style={styles.text}>
        {text}{' '}
      </Text>
    ))}
  </View>
);

/** Beside an element: over or under it, where there is more room, and from its outer edge inwards. */
function getModalElementPosition(width: number, height: number, pageX: number, pageY: number): ViewStyle {
  // On a screen 800 high, an element at 600 with height 40 has 600 above it and 160 below, so the
  // texts go over it.
  const end = pageY + height;
  const right = DEVICE_WIDTH - pageX - width;
  return {
    position: 'absolute',
    ...(pageX <= right ? { left: pageX, right: 0 } : { left: 0, right, alignItems: 'flex-end' }),
    ...(pageY > DEVICE_HEIGHT - end ? endingAt(pageY) : { top: end }),
  };
}

/** Wider than any screen, so that the dark reaches everywhere. */
const DARK = 2000;

/** Darkens the page but for a hole, which glides from element to element. */
export function GuideTransformView(props: GuideViewProps) {
  const { node, frame, next, press } = useGuideSteps(props);
  // The opening starts as large as the screen, so nothing is dark before the first glide. State
  // keeps the same four values through every render.
  const [hole] = useState(() => ({
    left: new Animated.Value(-DARK),
    top: new Animated.Value(-DARK),
    width: new Animated.Value(DEVICE_WIDTH + 2 * DARK),
    height: new Animated.Value(DEVICE_HEIGHT + 2 * DARK),
  }));
  useEffect(() => {
    if (!frame) return;
    const { x, y, w, h } = frame;
    // The border takes DARK on each side of the box: x 20 and w 100 give left -1980 and width
    // 4100, which leaves 20 to 120 open.
    const place = { left: x - DARK, top: y - DARK, width: w + 2 * DARK, height: h + 2 * DARK };
    const glide = (side: keyof typeof hole) =>
      // Sizes can't be animated by the phone's own driver.
      Animated.timing(hole[side], { toValue: place[side], duration: 600, useNativeDriver: false });
    Animated.parallel([glide('left'), glide('top'), glide('width'), glide('height')]).start();
  }, [frame, hole]);
  // Past the last element there is no node. Hooks have to stay above this return.
  if (!node) return null;

  const { DescElement, desc } = node;
  const beside = frame && getModalElementPosition(frame.w, frame.h, frame.x, frame.y);
  return (
    <TouchableWithoutFeedback onPress={next}>
      <View style={styles.overlay}>
        <Animated.View style={[plain.dark, hole]} />
        {desc && beside && <FlatDesc data={desc} style={beside} />}
        {DescElement && beside && cloneElement(DescElement, { style: [DescElement.props.style, beside] })}
        {frame && node.onGuideElementClick && (
          <TouchableWithoutFeedback onPress={press}>
            <View
              style={{ position: 'absolute', left: frame.x, top: frame.y, width: frame.w, height: frame.h }}
            />
          </TouchableWithoutFeedback>
        )}
      </View>
    </TouchableWithoutFeedback>
  );
}

const plain = StyleSheet.create({
  dark: { position: 'absolute', borderWidth: DARK, borderColor: '#00000099' },
});

const styles = CStyleSheet.create({
  overlay: { ...CStyleSheet.absoluteFill, overflow: 'hidden' },
  text: { margin: 8, fontSize: '$font_size', color: '$text_color_revert | 0.8' },
});
