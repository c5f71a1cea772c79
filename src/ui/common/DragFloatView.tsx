import { cloneElement, type ReactElement, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, PanResponder, StyleSheet, View } from 'react-native';
import { clamp } from '#/platform/numbers';

export type FloatSide = 'left' | 'right';

interface DragFloatViewProps {
  /** Is told as its property `position` on which side it rests. */
  children: ReactElement<{ position?: FloatSide }>;
  /** What it keeps clear of at each edge of what it floats over. */
  edge?: { top?: number; bottom?: number; left?: number; right?: number };
  initialPosition?: { bottom?: number; horizontal?: FloatSide };
}

/** Floats over the view that it lies in, follows the finger and springs to the nearer side when let go. */
export function DragFloatView(props: DragFloatViewProps) {
  const { horizontal = 'left' } = props.initialPosition ?? {};
  const [position, setPosition] = useState<FloatSide>(horizontal);
  const latest = useRef(props);
  latest.current = props;
  const [float] = useState(() => createFloat(() => latest.current, setPosition));
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill} onLayout={float.setRoom}>
      <Animated.View
        {...float.panHandlers}
        style={[styles.float, { left: float.pan.x, top: float.pan.y }]}
        onLayout={float.setSize}
      >
        {cloneElement(props.children, { position })}
      </Animated.View>
    </View>
  );
}

interface Size {
  width: number;
  height: number;
}

const isSame = (one: Size | undefined, { width, height }: Size) =>
  one !== undefined && Math.abs(width - one.width) <= 0.1 && Math.abs(height - one.height) <= 0.1;

function createFloat(props: () => DragFloatViewProps, onSide: (side: FloatSide) => void) {
  // Out of sight until it is known where it goes.
  const pan = new Animated.ValueXY({ x: 0, y: -5000 });
  let room: Size | undefined;
  let size: Size | undefined;
  let isPlaced = false;

  function snap() {
    if (!room || !size) return;
    const { width, height } = size;
    const { top = 0, bottom = 0, left = 0, right = 0 } = props().edge ?? {};
    const farthest = { x: room.width - right - width, y: room.height - bottom - height };
    if (!isPlaced) {
      const { bottom: above = 0, horizontal } = props().initialPosition ?? {};
      pan.setValue({ x: horizontal === 'right' ? farthest.x : left, y: farthest.y - above });
      isPlaced = true;
    }
    const middle = (left + room.width - right) / 2;
    pan.stopAnimation(({ x, y }) => {
      const side = x + width / 2 >= middle ? 'right' : 'left';
      onSide(side);
      const toValue = { x: side === 'left' ? left : farthest.x, y: clamp(y, top, farthest.y) };
      Animated.spring(pan, { toValue, useNativeDriver: false }).start();
    });
  }

  function setRoom({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (isSame(room, layout)) return;
    room = layout;
    snap();
  }

  function setSize({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (isSame(size, layout)) return;
    size = layout;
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

  return { pan, panHandlers, setRoom, setSize };
}

const styles = StyleSheet.create({ float: { position: 'absolute' } });
