/*
 * Puts short messages into the portal and takes them out again when their time is up. Each kind is
 * made by toastOf, which adds a ShownToast in the singleton mode and returns its key. The toast
 * runs its own timer, then calls onClose, hides its view and is removed from the portal through
 * onGone.
 */
import { useEffect, useRef } from 'react';
import type { IconName } from '../base/icons/iconSvgMap';
import type { Hidable } from '../base/popup/PopupManagerBase';
import { ToastContent, type ToastType } from '../base/Toast/ToastContent';
import { portal } from '../common/popups/portalModes';

interface Look {
  type?: ToastType;
  icon?: IconName;
}

interface ShownToastProps extends Look {
  content: string;
  /** In seconds; without one the toast stays until it is hidden. */
  duration: number | null;
  mask: boolean;
  onClose?: () => void;
  onGone: () => void;
}

function ShownToast({ duration, onClose, onGone, ...look }: ShownToastProps) {
  const view = useRef<Hidable>(null);
  // Keeps the callbacks of the first render, so the timer depends on the duration alone.
  const latest = useRef({ onClose, onGone });
  useEffect(() => {
    // Zero counts as no duration, just like null.
    if (!duration) return;
    const timer = setTimeout(() => {
      latest.current.onClose?.();
      view.current?.hide(latest.current.onGone);
    }, duration * 1000);
    return () => clearTimeout(timer);
  }, [duration]);
  return <ToastContent ref={view} {...look} />;
}

const SHORT = 3;
const LONG = 8;

const toastOf =
  (look: Look) =>
  (content: string, duration: number | null = SHORT, onClose?: () => void, mask = true) => {
    const key = portal.add(
      <ShownToast {...{ ...look, content, duration, mask, onClose }} onGone={() => portal.remove(key)} />,
      'singleton',
    );
    return key;
  };
const info = toastOf({ type: 'message' });

/** Short messages above the pages, one at a time. Each gives its key in the portal. */
export const Toast = {
  SHORT,
  LONG,
  // Here the mask comes third and there is no onClose. A missing duration becomes SHORT, while
  // null is kept.
  show: (content: string, duration?: number | null, mask?: boolean) =>
    info(content, duration, undefined, mask),
  success: toastOf({ type: 'success' }),
  fail: toastOf({ type: 'fail' }),
  warning: toastOf({ icon: 'icon_information_circle_outlined' }),
  loading: toastOf({ type: 'loading' }),
  hide: () => portal.removeByMode('singleton'),
};
