import { StyleSheet } from 'react-native';
import { imgUrl } from '#/platform/images';
import { FastImage } from '../../primitives';

/** The blue gradient behind what else its parent holds. */
export const Blue = () => (
  <FastImage
    source={{ uri: imgUrl('loading/bg_linear_gradient_1', false, 'jpg') }}
    resizeMode="stretch"
    style={StyleSheet.absoluteFill}
  />
);
