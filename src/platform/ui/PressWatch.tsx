import type { MouseEvent, ReactNode } from 'react';
import { takesPress } from '../presses';

const watch = (event: MouseEvent) => {
  // Keys press as well, and know what they press.
  if (event.detail === 0) return;
  if (takesPress({ pageX: event.pageX, pageY: event.pageY, target: event.target as Element })) return;
  event.preventDefault();
  event.stopPropagation();
};

/** Sees every press on an app before the app does, and keeps back what comes too soon. */
export const PressWatch = ({ children }: { children: ReactNode }) => (
  <div style={{ display: 'contents' }} onClickCapture={watch}>
    {children}
  </div>
);
