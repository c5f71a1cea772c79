import { StyleSheet } from 'react-native';
import { FastImage } from '../common/primitives';
import { blueGradient } from '../common/theme/palette';

/** The blue gradient behind what else its parent holds. */
export const Blue = () => (
  <FastImage source={blueGradient} resizeMode="stretch" style={StyleSheet.absoluteFill} />
);
