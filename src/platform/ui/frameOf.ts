import type { View } from 'react-native';

/** A view's place and size on the screen of our pages, where popups are drawn too. */
export interface Frame {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** Not `measureInWindow`: for Android, the window begins below the status bar, under which our pages begin. */
export const frameOf = (view: View | null) =>
  new Promise<Frame>(resolve => {
    if (view) view.measure((_x, _y, w, h, x, y) => resolve({ x, y, w, h }));
    else resolve({ x: 0, y: 0, w: 0, h: 0 });
  });
