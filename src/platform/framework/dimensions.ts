/*
 * Answers questions about size from the browser's window, but with the density of the simulated
 * phone. `size` holds the last answer and is shared by `Dimensions`, the hook and the font scale;
 * `current` renews it when asked.
 */
import { useSyncExternalStore } from 'react';
import type { PixelRatioStatic, ScaledSize } from 'react-native';
import { Dimensions as WebDimensions } from 'react-native-web';
import { pixelRatio } from '#dev/simulator/phone';

let size: ScaledSize = { width: 0, height: 0, scale: pixelRatio, fontScale: 1 };

/** The window is the whole phone, with the phone's density and not the desktop's. */
function current() {
  const { width, height } = WebDimensions.get('window');
  // The object is replaced only when a side has changed. `useSyncExternalStore` compares snapshots
  // by identity, and a new object for each call would make it render without end.
  if (width !== size.width || height !== size.height) size = { ...size, width, height };
  return size;
}

export const Dimensions: WebDimensions = {
  get: current,
  set: WebDimensions.set,
  addEventListener: (type, listener) =>
    WebDimensions.addEventListener(type, () => listener({ window: current(), screen: current() })),
};

function subscribe(listener: () => void) {
  const subscription = WebDimensions.addEventListener('change', listener);
  return () => subscription.remove();
}

export const useWindowDimensions = () => useSyncExternalStore(subscribe, current);

export const PixelRatio: PixelRatioStatic = {
  get: () => pixelRatio,
  getFontScale: () => size.fontScale,
  getPixelSizeForLayoutSize: layoutSize => Math.round(layoutSize * pixelRatio),
  // With a density of 3, 0.4 becomes round(1.2) / 3, about 0.333.
  roundToNearestPixel: layoutSize => Math.round(layoutSize * pixelRatio) / pixelRatio,
  startDetecting() {},
};
