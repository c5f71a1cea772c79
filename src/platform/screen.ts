import { Dimensions, PixelRatio, Platform, StatusBar } from 'react-native';
import { host } from './host';

/** The phone's screen in layout units, read once: neither a keyboard nor a rotation changes these values. */
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');
export const pixelRatio = PixelRatio.get();
export const { hasNotch } = host.device;
/** Only Android's framework tells the height of the strip with clock and battery. */
export const statusBarHeight = Platform.OS === 'ios' ? (hasNotch ? 44 : 20) : (StatusBar.currentHeight ?? 0);
