/*
 * Lays a dark mask over its parent and, once the current step's element has been measured, a light
 * box with that element and a `CommonDesc` card. `useGuideSteps` supplies the step, its frame and
 * the two actions; this view decides which press leads to which. `boxAround` widens the frame, and
 * both the box and the card are placed from its result.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { Frame } from '#/platform/ui/frameOf';
import { CStyleSheet, TouchableWithoutFeedback, View } from '../primitives';
import { CommonDesc } from './CommonDesc';
import { type GuideViewProps, useGuideSteps } from './useGuideSteps';

const SPACE = 8;

/** The box around an element. At the screen's edge it has no room at the sides. */
function boxAround({ x, y, w, h }: Frame) {
  // A frame at x 20, y 100, 50 wide and 30 high becomes left 12, top 92, width 66, height 46. At x
  // 4 the sides get nothing, so left stays 4 and the width 50.
  const side = x >= SPACE ? SPACE : 0;
  return { left: x - side, top: y - SPACE, width: w + 2 * side, height: h + 2 * SPACE };
}

/** Darkens the page and draws the element again over it, with a card beside it. */
export function GuideCommonView(props: GuideViewProps) {
  const { node, frame, next, press } = useGuideSteps(props);
  // Kept in state so that every render uses the same value; a new one would start again from
  // transparent.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 500, useNativeDriver: true }).start();
  }, [opacity]);
  // Has to stand after the hooks, which must run in the same order on every render.
  if (!node) return null;

  // Without a frame there is no box and no card, but the mask is already up.
  const box = frame && boxAround(frame);
  return (
    <TouchableWithoutFeedback onPress={props.onlyConfirmCloseModal ? undefined : next}>
      <View style={CStyleSheet.absoluteFill}>
        <Animated.View style={[CStyleSheet.absoluteFill, { opacity }]}>
          <View style={styles.mask} />
        </Animated.View>
        {box && (
          <>
            <TouchableWithoutFeedback disabled={!node.onGuideElementClick} onPress={press}>
              <View style={[styles.box, node.guideNodeBgStyle, box]}>
                <View
                  pointerEvents="none"
                  style={{
                    position: 'absolute',
                    top: SPACE,
                    left: frame.x - box.left,
                    width: frame.w,
                    height: frame.h,
                  }}
                >
                  {node.node}
                </View>
              </View>
            </TouchableWithoutFeedback>
            <CommonDesc
              title={node.title}
              desc={node.desc}
              btnName={node.btnName}
              positionInfo={{ pageX: box.left, pageY: box.top, width: box.width, height: box.height }}
              onConfirmPress={node.confirmEqualWithElementClick ? press : next}
            />
          </>
        )}
      </View>
    </TouchableWithoutFeedback>
  );
}

/**
 * `overflow` clips what sticks out of the rounded box, and `maxWidth` keeps the box no wider than
 * the mask.
 */
const styles = CStyleSheet.create({
  mask: { flex: 1, backgroundColor: '$mask_color' },
  box: {
    position: 'absolute',
    maxWidth: '100%',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: '$container_bg_color',
  },
});
