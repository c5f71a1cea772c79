import type { StyleProp } from 'react-native';
import { FastImage } from '../../primitives';
import type { ImageStyle } from '../../theme/resolve';
import { CardImage } from '../CardImage';

interface GoodPictureProps {
  uri?: string;
  /** Another picture takes the place of one that is missing or doesn't load. */
  displayLoadErrorImage: boolean;
  style: StyleProp<ImageStyle>;
}

export function GoodPicture({ uri, displayLoadErrorImage, style }: GoodPictureProps) {
  if (displayLoadErrorImage) return <CardImage uri={uri} style={style} />;
  return <FastImage source={{ uri: uri || undefined }} style={style} />;
}
