import {
  bottomHeight,
  hasNotch,
  pixelRatio,
  statusBarHeight,
  windowHeight,
  windowWidth,
} from '#/platform/screen';

export const DEVICE_WIDTH = windowWidth;
export const DEVICE_HEIGHT = windowHeight;
export const isHasNotch = hasNotch;
export const PR = pixelRatio;
/** The density of the pictures to ask for. */
export const Ratio = Math.floor(pixelRatio) || 2;

export const StatusBarHeight = statusBarHeight;
export const NavgationBarHeight = 44;
export const TabBarHeight = 49 + bottomHeight;
