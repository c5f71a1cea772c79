import { useState } from 'react';
import { imgUrl } from '#/platform/images';
import { FastImage, type FastImageProps } from '../primitives';

/** A picture that a service names. Another one takes its place where it names none or the picture doesn't load. */
export function CardImage({ uri, ...rest }: Omit<FastImageProps, 'source' | 'onError'> & { uri?: string }) {
  const [failed, setFailed] = useState<string>();
  const address = uri && uri !== failed ? uri : imgUrl('empty/loadError', false);
  return <FastImage {...rest} source={{ uri: address }} onError={() => setFailed(uri)} />;
}
