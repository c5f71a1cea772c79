import { cloneElement, type ReactElement, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, PanResponder, StyleSheet } from 'react-native';
import { clamp } from '#/platform/numbers';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from './layout/measures';

export type FloatSide = 'left' | 'right';

export interface DragFloatViewProps {
  /** Is told as its property `position` on which side it rests. */
  children: ReactElement<{ position?: FloatSide }>;
  /** What it keeps clear of at each edge of the window. */
  edge?: { top?: number; bottom?: number; left?: number; right?: number };
  initialPosition?: { bottom?: number; horizontal?: FloatSide };
}

/** Floats over a page, follows the finger and springs to the nearer side when let go. */
export function DragFloatView(props: DragFloatViewProps) {
  const { horizontal = 'left' } = props.initialPosition ?? {};
  const [position, setPosition] = useState<FloatSide>(horizontal);
  const latest = useRef(props);
  latest.current = props;
  const [float] = useState(() => createFloat(() => latest.current, setPosition));
  return (
    <Animated.View
      {...float.panHandlers}
      style={[styles.float, { left: float.pan.x, top: float.pan.y }]}
      onLayout={float.layOut}
    >
      {cloneElement(props.children, { position })}
    </Animated.View>
  );
}

function createFloat(props: () => DragFloatViewProps, onSide: (side: FloatSide) => void) {
  const { bottom: above = 0, horizontal } = props().initialPosition ?? {};
  const pan = new Animated.ValueXY({
    x: horizontal === 'right' ? DEVICE_WIDTH : 0,
    y: DEVICE_HEIGHT - above,
  });
  let size: { width: number; height: number } | undefined;

  function snap() {
    const { width, height } = size ?? { width: 0, height: 0 };
    const { top = 0, bottom = 0, left = 0, right = 0 } = props().edge ?? {};
    pan.stopAnimation(({ x, y }) => {
      const side = x + width / 2 >= (left + DEVICE_WIDTH - right) / 2 ? 'right' : 'left';
      onSide(side);
      const toValue = {
        x: side === 'left' ? left : DEVICE_WIDTH - right - width,
        y: clamp(y, top, DEVICE_HEIGHT - height - bottom),
      };
      Animated.spring(pan, { toValue, useNativeDriver: false }).start();
    });
  }

  function layOut({ nativeEvent }: LayoutChangeEvent) {
    const { width, height } = nativeEvent.layout;
    if (size && Math.abs(width - size.width) <= 0.1 && Math.abs(height - size.height) <= 0.1) return;
    if (!size) {
      const { bottom = 0 } = props().edge ?? {};
      pan.y.setValue(DEVICE_HEIGHT - height - bottom - above);
    }
    size = { width, height };
    snap();
  }

  /** Where the drag caught the view. */
  let origin = { x: 0, y: 0 };
  /** The finger's way until the touch became a drag. */
  let before = { x: 0, y: 0 };

  const { panHandlers } = PanResponder.create({
    // A tap is left to the content.
    onMoveShouldSetPanResponderCapture(_event, { dx, dy }) {
      before = { x: dx, y: dy };
      return dx !== 0 || dy !== 0;
    },
    onPanResponderGrant: () =>
      pan.stopAnimation(({ x, y }) => {
        origin = { x: x + before.x, y: y + before.y };
      }),
    onPanResponderMove: (_event, { dx, dy }) => pan.setValue({ x: origin.x + dx, y: origin.y + dy }),
    onPanResponderRelease: snap,
    onPanResponderTerminate: snap,
  });

  return { pan, panHandlers, layOut };
}

const styles = StyleSheet.create({ float: { position: 'absolute' } });
