import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import { imgUrl } from '#/platform/images';
import { FastImage, View } from '../../common/primitives';

interface LoadingHolderProps {
  isLoading?: boolean;
  /** As high as what will stand here. */
  height?: number;
  width?: DimensionValue;
  children?: ReactNode;
}

const picture = { uri: imgUrl('icon/loading', false, 'gif') };

/** Keeps the place of a card or list that is still loading. */
export function LoadingHolder({
  isLoading = false,
  height = 0,
  width = '100%',
  children,
}: LoadingHolderProps) {
  if (!isLoading) return children ?? <View />;
  return (
    <View style={{ height, width, alignItems: 'center', justifyContent: 'center' }}>
      <FastImage source={picture} style={{ width: 20, height: 20 }} />
    </View>
  );
}
