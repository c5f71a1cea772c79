import type { PanResponderStatic } from 'react-native';
import { PanResponder as WebPanResponder } from 'react-native-web';
import { setPanning } from './scroll/finger';

/** While such a gesture holds the finger nothing scrolls, and its end is no press on what lies under it. */
export const PanResponder: PanResponderStatic = {
  create: config =>
    WebPanResponder.create({
      ...config,
      onPanResponderGrant(event, gesture) {
        setPanning(config.onShouldBlockNativeResponder?.(event, gesture) !== false);
        config.onPanResponderGrant?.(event, gesture);
      },
      onPanResponderRelease(event, gesture) {
        setPanning(false);
        config.onPanResponderRelease?.(event, gesture);
      },
      onPanResponderTerminate(event, gesture) {
        setPanning(false);
        config.onPanResponderTerminate?.(event, gesture);
      },
    }),
};
