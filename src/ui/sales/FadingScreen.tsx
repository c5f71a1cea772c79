import { type ReactNode, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { usePopup } from '#/platform/ui/portal';
import { usePopupLayer } from '#/ui/base/core/usePopupLayer';
import { CStyleSheet, View } from '../common/primitives';

interface FadingScreenProps {
  visible: boolean;
  /** The user has pressed the back key. */
  onClose?: () => void;
  children: ReactNode;
}

/** Fades its content in over the whole window. */
export function FadingScreen({ visible, onClose, children }: FadingScreenProps) {
  const { width } = useWindowDimensions();
  // While it fades out, the page has already forgotten what it showed.
  const shown = useRef(children);
  if (visible) shown.current = children;
  const layer = usePopupLayer({
    visible,
    onClose,
    mask: false,
    duration: 250,
    contentStyle: styles.fill,
    children: <View style={[styles.fill, { width }]}>{shown.current}</View>,
  });
  usePopup(layer);
  return null;
}

const styles = CStyleSheet.create({ fill: { flex: 1 } });
