import { imgUrl } from '#/platform/images';
import { FastImage } from '../common/primitives';
import type { FastImageProps } from '../common/primitives/types';

interface StaticIconProps extends Omit<FastImageProps, 'source'> {
  /** The name of a static image such as "icon/new/icon_camera", or the address of any image. */
  icon?: string;
  /** Its width and height. */
  size?: number;
}

/** The address of a static image by its name. An address stays as it is. */
export const getImageUrl = (name = '') =>
  name.includes('http') || name.startsWith('/') ? name : imgUrl(name);

export const StaticIcon = ({ icon, size = 16, style, ...image }: StaticIconProps) => (
  <FastImage
    resizeMode="contain"
    {...image}
    source={{ uri: getImageUrl(icon) }}
    style={[{ width: size, height: size }, style]}
  />
);
