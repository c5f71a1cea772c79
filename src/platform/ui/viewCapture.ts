import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface CaptureOptions {
  format: 'jpg' | 'png';
  /** A fraction of 1. */
  quality: number;
}

/** What is drawn is a copy of the page. It would load linked styles anew, and be drawn before they are there. */
function copyStyles(copy: Document) {
  for (const { href, cssRules } of document.styleSheets) {
    if (!href) continue;
    const style = copy.createElement('style');
    style.textContent = Array.from(cssRules, ({ cssText }) => cssText).join('\n');
    copy.head.append(style);
  }
}

/** Draws a mounted view, on screen or off it, as a picture and gives its address. */
export async function captureView(view: RefObject<View | null>, { format, quality }: CaptureOptions) {
  if (!view.current) throw new Error('The view is not mounted');
  const { default: draw } = await import('html2canvas-pro');
  const canvas = await draw(view.current as unknown as HTMLElement, {
    useCORS: true,
    logging: false,
    onclone: copyStyles,
  });
  return canvas.toDataURL(format === 'jpg' ? 'image/jpeg' : 'image/png', quality);
}
