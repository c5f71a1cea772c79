import { useRef, useState } from 'react';
import { Keyboard, type View } from 'react-native';
import { type Frame, frameOf } from '#/platform/ui/frameOf';

interface AnchoredMenu {
  onShow?: () => void;
  onClose?: () => void;
}

/** A menu that opens where its anchor is at that moment. */
export function useAnchoredMenu({ onShow, onClose }: AnchoredMenu) {
  const anchor = useRef<View>(null);
  const [frame, setFrame] = useState<Frame>({ x: 0, y: 0, w: 0, h: 0 });
  const [visible, setVisible] = useState(false);

  const open = async () => {
    Keyboard.dismiss();
    setFrame(await frameOf(anchor.current));
    setVisible(true);
    onShow?.();
  };
  /** Tells first of the choice that closed it, if there was one. */
  const close = (choice?: () => void) => {
    setVisible(false);
    choice?.();
    onClose?.();
  };
  return { anchor, frame, visible, open, close };
}
