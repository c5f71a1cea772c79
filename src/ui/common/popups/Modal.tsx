import { useRef } from 'react';
import type { StyleProp, ViewProps } from 'react-native';
import { endingAt } from '#/platform/ui/endingAt';
import { usePopup } from '#/platform/ui/portal';
import { type PopupPosition, usePopupLayer } from '#/ui/base/core/usePopupLayer';
import { CStyleSheet, View } from '../primitives';
import { useTheme } from '../theme/Provider';
import { getTransFormedStyle, type ViewStyle } from '../theme/resolve';
import { ModalCard, type ModalCardProps } from './ModalCard';

type AnimationType = 'slide-up' | 'slide-down' | 'fade' | 'none';

export interface ModalProps extends Omit<ModalCardProps, 'onClose'> {
  visible?: boolean;
  /** Content across the screen, at the edge that it slides in from. */
  popup?: boolean;
  /** A white card in the centre. Without this and `popup` the content stands there alone. */
  transparent?: boolean;
  animationType?: AnimationType;
  /** In ms. */
  animationDuration?: number;
  /** A press beside the content asks to close. */
  maskClosable?: boolean;
  /** The user asks to close: with the mask, the close mark or the back key. The owner then clears `visible`. */
  onClose?: () => void;
  /** What the back key does instead. Gives whether the key has done its work here. */
  onBack?: () => boolean;
  /** Called after the opening animation with true, after the closing one with false. */
  onAnimationEnd?: (visible: boolean) => void;
  maskStyle?: StyleProp<ViewStyle>;
  /** Of the full-screen layer that places the content. */
  wrapStyle?: StyleProp<ViewStyle>;
  boxPointerEvents?: ViewProps['pointerEvents'];
  /** "none" leaves the page under the popup usable, and the back key to the page. */
  maskPointerEvents?: ViewProps['pointerEvents'];
  /** Never dims the page. */
  awaysOpacity?: boolean;
  /** Room between the content and the edge that it slid in from. */
  offset?: number;
  /** Where content that slides down comes to rest: the distance of its lower edge from the top of the screen. */
  downOffset?: number;
}

const places: Record<AnimationType, PopupPosition> = {
  'slide-up': 'bottom',
  'slide-down': 'top',
  fade: 'center',
  none: 'center',
};

/** A layer over the whole window that dims the page and shows its content until the owner clears `visible`. */
export function Modal({
  visible = false,
  popup,
  transparent,
  animationType = popup ? 'slide-up' : 'fade',
  animationDuration = 300,
  maskClosable,
  onClose,
  onBack,
  onAnimationEnd,
  maskStyle,
  wrapStyle,
  boxPointerEvents,
  maskPointerEvents,
  awaysOpacity,
  offset,
  downOffset,
  ...card
}: ModalProps) {
  const { theme } = useTheme();
  const opened = useRef(false);
  const position = places[animationType];
  const close = () => onClose?.();

  const place = [
    popup && styles.acrossScreen,
    offset !== undefined && (position === 'top' ? { marginTop: offset } : { marginBottom: offset }),
    downOffset !== undefined && [styles.hanging, endingAt(downOffset)],
  ];
  const layer = usePopupLayer({
    visible,
    position,
    mask: !awaysOpacity,
    onClose: close,
    onBack,
    maskClosable: Boolean(maskClosable),
    duration: animationType === 'none' ? 0 : animationDuration,
    style: getTransFormedStyle(theme, wrapStyle),
    maskStyle: getTransFormedStyle(theme, [styles.mask, maskStyle]),
    contentStyle: place,
    pointerEvents: 'box-none',
    maskPointerEvents,
    contentPointerEvents: boxPointerEvents,
    onOpened() {
      opened.current = true;
      onAnimationEnd?.(true);
    },
    onClosed() {
      if (opened.current) onAnimationEnd?.(false);
      opened.current = false;
    },
    children: transparent ? (
      <ModalCard {...card} onClose={close} />
    ) : (
      <View style={[popup && styles.sheet, card.style]} pointerEvents={boxPointerEvents}>
        {card.children}
      </View>
    ),
  });
  usePopup(layer);
  return null;
}

const styles = CStyleSheet.create({
  mask: { backgroundColor: '$mask_color' },
  acrossScreen: { alignSelf: 'stretch', alignItems: 'stretch' },
  hanging: { position: 'absolute', left: 0, right: 0 },
  // One that is too high scrolls, and keeps its buttons.
  sheet: { flexShrink: 1, alignSelf: 'stretch', backgroundColor: '$container_bg_color' },
});
