import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  TouchableWithoutFeedback,
  View,
  type ViewStyle,
} from 'react-native';
import { CrashGuard } from '#/platform/ui/portal';
import { useNewLayer } from '#/platform/ui/useNewLayer';
import { useBackHandler } from '#/platform/useBackHandler';
import { useAnimate, useIsMounted, useWindowDimensions } from '../theme/hooks';

export type PopupPosition = 'center' | 'top' | 'bottom' | 'left' | 'right';

type Touches = ViewStyle['pointerEvents'];

export interface PopupLayerProps {
  visible?: boolean;
  /** Where the box rests: it fades in at the centre and slides in from an edge. */
  position?: PopupPosition;
  /** Without it the mask is transparent, but still keeps touches from the page. */
  mask?: boolean;
  /**
   * The user asks to close, with the back key or a press beside the box. The layer stays until its owner clears
   * `visible`.
   */
  onClose?: () => void;
  /** What the back key does in place of asking to close. Gives whether the key has done its work here. */
  onBack?: () => boolean;
  /** Whether a press beside the box asks to close. */
  maskClosable?: boolean;
  /** Of every fade and slide, in ms. */
  duration?: number;
  /** How far it slides; by default across the window. */
  travel?: number;
  /** The full-screen layer, the mask in it, and the box over the mask. */
  style?: StyleProp<ViewStyle>;
  maskStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  pointerEvents?: Touches;
  /** "none" leaves the page under the layer usable, and the back key to the page. */
  maskPointerEvents?: Touches;
  contentPointerEvents?: Touches;
  /** Called before the opening animation, after it (also when it was cut short), and when the popup is gone. */
  onOpen?: () => void;
  onOpened?: () => void;
  onClosed?: () => void;
  children?: ReactNode;
}

/**
 * A popup that follows `visible`. Gives its full-screen layer for as long as there is anything to see. While it is
 * open, the back key closes it before anything below, and on iPhones it ends above the keyboard.
 */
export function usePopupLayer(props: PopupLayerProps) {
  const { position = 'center', mask = true, duration = 400, onClose, maskClosable = true } = props;
  const visible = Boolean(props.visible);
  const coversPage = props.maskPointerEvents !== 'none';
  const [shown, setShown] = useState(visible);
  const fade = useAnimate('fade', duration);
  const slide = useAnimate('slide', duration);
  const { width, height } = useWindowDimensions();
  const latest = useRef(props);
  latest.current = props;
  const turn = useRef(0);
  const isMounted = useIsMounted();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a popup moves when it opens, closes or changes its place
  useEffect(() => {
    const thisTurn = ++turn.current;
    if (visible) {
      latest.current.onOpen?.();
      setShown(true);
    }
    queueMicrotask(async () => {
      await Promise.all([fade.toggle(visible), position !== 'center' && slide.toggle(visible)]);
      if (visible) {
        if (isMounted.current) latest.current.onOpened?.();
      } else if (thisTurn === turn.current) {
        // Opened again in the meantime, it would have to stay.
        latest.current.onClosed?.();
        setShown(false);
      }
    });
  }, [visible, position]);

  useNewLayer(visible && coversPage);

  const askToClose = () => {
    onClose?.();
    return true;
  };
  useBackHandler(() => (props.onBack ?? askToClose)(), visible && coversPage);

  if (!shown) return null;
  const opacity = fade.animateValue.current;
  const along = (from: number) =>
    slide.animateValue.current.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  const { travel: down = height, travel: across = width } = props;
  const motions = {
    center: { opacity },
    top: { transform: [{ translateY: along(-down) }] },
    bottom: { transform: [{ translateY: along(down) }] },
    left: { transform: [{ translateX: along(-across) }] },
    right: { transform: [{ translateX: along(across) }] },
  };
  return (
    <View
      style={[StyleSheet.absoluteFill, layers[position], props.style]}
      pointerEvents={props.pointerEvents}
    >
      <TouchableWithoutFeedback onPress={visible && maskClosable ? askToClose : undefined} focusable={false}>
        <Animated.View
          // An iPhone hands touches on through what has no opacity.
          style={[StyleSheet.absoluteFill, mask && [props.maskStyle, { opacity }]]}
          pointerEvents={props.maskPointerEvents}
        />
      </TouchableWithoutFeedback>
      <Animated.View
        style={[boxes[position], motions[position], props.contentStyle]}
        // A second press on something that is closing already would do the same work twice.
        pointerEvents={visible ? props.contentPointerEvents : 'none'}
      >
        {/* Nobody can close what failed, so its owner has to. */}
        {onClose ? <CrashGuard onCrash={onClose}>{props.children}</CrashGuard> : props.children}
      </Animated.View>
    </View>
  );
}

const layers = StyleSheet.create({
  center: { justifyContent: 'center' },
  top: { justifyContent: 'flex-start' },
  bottom: { justifyContent: 'flex-end' },
  left: {},
  right: {},
});

const boxes = StyleSheet.create({
  center: { alignSelf: 'center', maxHeight: '100%', alignItems: 'center', justifyContent: 'center' },
  top: { alignSelf: 'stretch', maxHeight: '100%' },
  bottom: { alignSelf: 'stretch', maxHeight: '100%' },
  left: { alignSelf: 'flex-start' },
  right: { alignSelf: 'flex-end' },
});
