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
/** For the content of what scrolls down to the phone's lower edge: rows run to the edge, the last one ends above it. */
export const endAboveEdge = { paddingBottom: Math.max(16, bottomHeight) };
