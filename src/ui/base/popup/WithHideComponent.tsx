import { type ComponentType, type Ref, useImperativeHandle, useState } from 'react';
import type { Hidable } from './PopupManagerBase';

interface Popup {
  visible?: boolean;
  onClosed?: () => void;
}

/** The popup, open from the start, with a reference that closes it. */
export function WithHideComponent<Props extends Popup>(Component: ComponentType<Props>) {
  function HidablePopup({ ref, ...props }: Omit<Props, keyof Popup> & { ref: Ref<Hidable> }) {
    const [done, setDone] = useState<() => void>();
    useImperativeHandle(ref, () => ({ hide: callback => setDone(() => callback) }), []);
    return <Component {...({ ...props, visible: !done, onClosed: done } as unknown as Props)} />;
  }
  return HidablePopup;
}
