import { StyleSheet } from 'react-native';
import { FastImage } from '#/ui/common/primitives';
import { getImageUrl } from '#/ui/sales/StaticIcon';

/** A static image behind what its parent holds. */
export const BackImg = ({ icon }: { icon: string }) => (
  <FastImage source={{ uri: getImageUrl(icon) }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
);
