import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';
import { host } from './host';

const { width, height } = Dimensions.get('window');
/** The upright phone's screen in layout units, read once: neither a keyboard nor a rotation changes these values. */
export const windowWidth = Math.min(width, height);
export const windowHeight = Math.max(width, height);
export const pixelRatio = PixelRatio.get();
export const { hasNotch } = host.device;
/** An iPhone with a notch, whose lowest strip belongs to the system. */
export const isIphoneX = Platform.OS === 'ios' && !Platform.isPad && !Platform.isTV && hasNotch;
/** The lowest strip of the screen, where it belongs to the system. Android's host keeps the app out of it. */
export const bottomHeight = isIphoneX ? 34 : 0;
/**
 * The strip with clock and battery. Android's framework tells its height, unless the app begins before the phone has given it
 * a window; the host always does.
 */
export const statusBarHeight = StatusBar.currentHeight || host.device.statusBarHeight || (hasNotch ? 44 : 20);
