import type { ReactNode } from 'react';
import { type StyleProp, useWindowDimensions } from 'react-native';
import type { Frame } from '#/platform/ui/frameOf';
import { usePopup } from '#/platform/ui/portal';
import { usePopupLayer } from '#/ui/base/core/usePopupLayer';
import { CStyleSheet, TouchableWithoutFeedback, View } from '../primitives';
import { useTheme } from '../theme/Provider';
import { getTransFormedStyle, type ViewStyle } from '../theme/resolve';

interface FilterOverlayProps {
  visible: boolean;
  /** Where the header lies that stays in use above the panel. Without it the panel fades in. */
  header?: Frame;
  /** Where the overlay begins otherwise. */
  top: number;
  maskStyle?: StyleProp<ViewStyle>;
  onClose: () => void;
  children: ReactNode;
}

/** All that lies above the header or beside it. */
const around = ({ x, y, w, h }: Frame) => [
  { top: 0, left: 0, right: 0, height: y },
  { top: y, left: 0, width: x, height: h },
  { top: y, left: x + w, right: 0, height: h },
];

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
        {visible &&
          header &&
          around(header).map((place, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they never move
            <TouchableWithoutFeedback key={index} onPress={onClose}>
              <View style={[styles.around, place]} />
            </TouchableWithoutFeedback>
          ))}
        {layer}
      </>
    ),
  );
  return null;
}

const styles = CStyleSheet.create({
  around: { position: 'absolute' },
  layer: { justifyContent: 'flex-start', overflow: 'hidden' },
});
