import { type ReactNode, useRef } from 'react';
import { useBackHandler } from '#/corvel/core/useBackHandler';
import { usePopupLayer } from '#/corvel/core/usePopupLayer';
import { usePopup } from '#/platform/ui/portal';
import { CStyleSheet, View } from '../primitives';

interface FadingScreenProps {
  visible: boolean;
  /** The user has pressed the back key. */
  onClose?: () => void;
  children: ReactNode;
}

/** Fades its content in over the whole window. */
export function FadingScreen({ visible, onClose, children }: FadingScreenProps) {
  useBackHandler(() => {
    onClose?.();
    return true;
  }, visible);
  // While it fades out, the page has already forgotten what it showed.
  const shown = useRef(children);
  if (visible) shown.current = children;
  const layer = usePopupLayer({
    visible,
    mask: false,
    duration: 250,
    contentStyle: styles.fill,
    contentPointerEvents: visible ? 'auto' : 'none',
    children: <View style={styles.fill}>{shown.current}</View>,
  });
  usePopup(layer);
  return null;
}

const styles = CStyleSheet.create({ fill: { flex: 1, alignSelf: 'stretch', alignItems: 'stretch' } });
