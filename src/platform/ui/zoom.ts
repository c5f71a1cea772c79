import { Animated, type NativeTouchEvent, PanResponder } from 'react-native';
import { clamp } from '../numbers';

interface Size {
  width: number;
  height: number;
}

interface Point {
  x: number;
  y: number;
}

export interface ZoomOptions {
  window: Size;
  /** As the picture is stored; it shows as large as the window allows. */
  picture: Size;
  /** The finger drags the picture so far beyond its edge. */
  onDrag: (way: number) => void;
  onDrop: (way: number, speed: number) => void;
  onTap: () => void;
}

/** How much larger the picture is, and where its middle is. All points are seen from the window's middle. */
interface Zoom extends Point {
  scale: number;
}

const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
const LARGEST = 4;
const DOUBLE_TAP = { scale: 2.5, milliseconds: 250 };
/** A touch that moves further is no tap. */
const TAP_REACH = 8;

/** The middle of one or two fingers, and how far apart they are. */
function gripOf([first, second = first]: NativeTouchEvent[], { width, height }: Size) {
  return {
    x: (first.pageX + second.pageX - width) / 2,
    y: (first.pageY + second.pageY - height) / 2,
    spread: Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) || 1,
  };
}

/** Two fingers or a double tap zoom a picture, one finger moves it. */
export function createZoom(options: () => ZoomOptions) {
  const scale = new Animated.Value(1);
  const offset = new Animated.ValueXY();
  let zoom = WHOLE;
  /** Where the fingers took hold. */
  let held = { fingers: 0, grip: { x: 0, y: 0, spread: 1 }, zoom };
  let beyond = 0;
  let isTap = true;
  let firstTap: ReturnType<typeof setTimeout> | undefined;

  /** Zooms what was at one point and takes it to another, but not so far that the picture leaves a gap. */
  function zoomed(before: Zoom, wanted: number, from: Point, to: Point) {
    const { window, picture } = options();
    const size = clamp(wanted, 1, LARGEST);
    const growth = size / before.scale;
    const drawn = size * Math.min(window.width / picture.width, window.height / picture.height);
    const room = {
      x: Math.max(0, picture.width * drawn - window.width) / 2,
      y: Math.max(0, picture.height * drawn - window.height) / 2,
    };
    const x = to.x - (from.x - before.x) * growth;
    const y = to.y - (from.y - before.y) * growth;
    const next = { scale: size, x: clamp(x, -room.x, room.x), y: clamp(y, -room.y, room.y) };
    return { next, beyond: x - next.x };
  }

  function glide(next: Zoom) {
    zoom = next;
    const config = { duration: 200, useNativeDriver: true };
    Animated.timing(scale, { toValue: next.scale, ...config }).start();
    Animated.timing(offset, { toValue: { x: next.x, y: next.y }, ...config }).start();
  }

  function forgetTap() {
    clearTimeout(firstTap);
    firstTap = undefined;
  }

  function tapped(at: Point) {
    if (firstTap) {
      forgetTap();
      glide(zoom.scale > 1 ? WHOLE : zoomed(zoom, DOUBLE_TAP.scale, at, at).next);
      return;
    }
    firstTap = setTimeout(() => {
      firstTap = undefined;
      options().onTap();
    }, DOUBLE_TAP.milliseconds);
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant({ nativeEvent: { touches } }) {
      held = { fingers: touches.length, grip: gripOf(touches, options().window), zoom };
      beyond = 0;
      isTap = true;
    },
    onPanResponderMove({ nativeEvent: { touches } }, { dx, dy }) {
      const grip = gripOf(touches, options().window);
      if (held.fingers !== touches.length) held = { fingers: touches.length, grip, zoom };
      if (touches.length > 1 || Math.hypot(dx, dy) > TAP_REACH) isTap = false;
      const moved = zoomed(held.zoom, (held.zoom.scale * grip.spread) / held.grip.spread, held.grip, grip);
      zoom = moved.next;
      scale.setValue(zoom.scale);
      offset.setValue(zoom);
      beyond = touches.length > 1 ? 0 : moved.beyond;
      options().onDrag(beyond);
    },
    onPanResponderRelease({ nativeEvent }, { vx }) {
      options().onDrop(beyond, isTap ? 0 : vx);
      if (isTap) tapped(gripOf([nativeEvent], options().window));
    },
    onPanResponderTerminate: () => options().onDrop(beyond, 0),
  });

  return {
    panHandlers,
    transform: [{ translateX: offset.x }, { translateY: offset.y }, { scale }],
    showWhole: () => glide(WHOLE),
    forgetTap,
  };
}
