import { imageURL, resizeImageUrl } from '#/platform/images';
import { FastImage } from '../common/primitives';
import type { FastImageProps } from '../common/primitives/types';

interface StoredPictureProps extends Omit<FastImageProps, 'source'> {
  /** Its name in the picture store, or its address. Without one its place stays empty. */
  name?: string;
  /** Its width and height. */
  size: number;
}

/** A picture that someone has uploaded, loaded no larger than it shows. */
export const StoredPicture = ({ name, size, style, ...image }: StoredPictureProps) => (
  <FastImage
    {...image}
    source={{ uri: name ? resizeImageUrl(imageURL(name), size, size) : undefined }}
    style={[{ width: size, height: size }, style]}
  />
);
