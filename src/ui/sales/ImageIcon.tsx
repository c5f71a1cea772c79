import type { ImageProps } from 'react-native';
import { imgUrl } from '../../platform/images';
import { FastImage } from '../common/primitives';

interface ImageIconProps extends Omit<ImageProps, 'source'> {
  /** The name of a static image. `name` counts when there is no `icon`. */
  icon?: string;
  name?: string;
  size?: number;
}

/** A static image as an icon. */
export const ImageIcon = ({ icon, name = '', size = 16, style, ...image }: ImageIconProps) => (
  <FastImage
    resizeMode="contain"
    {...image}
    source={{ uri: imgUrl((icon || name).replace(/^\//, '')) }}
    style={[{ width: size, height: size }, style]}
  />
);
