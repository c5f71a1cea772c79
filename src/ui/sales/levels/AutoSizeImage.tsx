import { useState } from 'react';
import { FastImage, type FastImageProps } from '../../common/primitives';

/** A picture as wide as its style says, and as high as its own proportions ask. */
export function AutoSizeImage({ style, ...image }: FastImageProps) {
  const [aspectRatio, setAspectRatio] = useState<number>();
  return (
    <FastImage
      {...image}
      style={[style, { aspectRatio }]}
      onLoad={({ nativeEvent: { source } }) => setAspectRatio(source.width / source.height)}
    />
  );
}
