import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface CaptureOptions {
  format: 'jpg' | 'png';
  /** A fraction of 1. */
  quality: number;
}

/** Draws a mounted view, on screen or off it, as a picture and gives its address. */
export async function captureView(view: RefObject<View | null>, { format, quality }: CaptureOptions) {
  if (!view.current) throw new Error('The view is not mounted');
  const { default: draw } = await import('html2canvas-pro');
  const canvas = await draw(view.current as unknown as HTMLElement, { useCORS: true, logging: false });
  return canvas.toDataURL(format === 'jpg' ? 'image/jpeg' : 'image/png', quality);
}
