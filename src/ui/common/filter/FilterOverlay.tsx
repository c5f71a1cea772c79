import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions } from 'react-native';
import { usePopup } from '#/platform/ui/portal';
import { usePopupLayer } from '#/ui/base/core/usePopupLayer';
import { CStyleSheet, TouchableWithoutFeedback, View } from '../primitives';
import { useTheme } from '../theme/Provider';
import { getTransFormedStyle, type ViewStyle } from '../theme/resolve';

interface FilterOverlayProps {
  visible: boolean;
  /** Where the header lies that stays in use above the panel. Without it the panel fades in. */
  header?: { y: number; h: number };
  /** Where the overlay begins otherwise. */
  top: number;
  maskStyle?: StyleProp<ViewStyle>;
  onClose: () => void;
  children: ReactNode;
}

/** Dims what lies below the header, and lets the open panel down over it. */
export function FilterOverlay({
  visible,
  header,
  maskStyle,
  onClose,
  children,
  ...props
}: FilterOverlayProps) {
  const { theme } = useTheme();
  const { width, height } = useWindowDimensions();
  const top = header ? header.y + header.h : props.top;
  const layer = usePopupLayer({
    visible,
    position: header ? 'top' : 'center',
    duration: 250,
    travel: height - top,
    style: [styles.layer, { top }],
    maskStyle: getTransFormedStyle(theme, maskStyle),
    onClose,
    // Phones make a centred box as high as the layer, where it would take the presses on the mask.
    contentStyle: { alignSelf: 'stretch', alignItems: 'stretch' },
    children: <View style={{ width }}>{children}</View>,
  });
  usePopup(
    layer && (
      <>
        {visible && header && (
          <TouchableWithoutFeedback onPress={onClose}>
            <View style={{ height: header.y }} />
          </TouchableWithoutFeedback>
        )}
        {layer}
      </>
    ),
  );
  return null;
}

const styles = CStyleSheet.create({
  layer: { justifyContent: 'flex-start', overflow: 'hidden' },
});
