import { StyleSheet, TouchableOpacity } from 'react-native';
import { FastImage } from '#/ui/common/primitives';

export interface CategoryBannerProps {
  /** The address of its picture. */
  picture: string;
  /** Of the goods below it. */
  width: number;
  /** Nothing for one that leads nowhere. */
  onPress?: () => void;
}

/** A picture above the goods of a category, which leads to its campaign. */
export const CategoryBanner = ({ picture, width, onPress }: CategoryBannerProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="活动"
    disabled={!onPress}
    onPress={onPress}
  >
    <FastImage
      source={{ uri: picture }}
      resizeMode="contain"
      style={[styles.picture, { width: width - 2 * MARGIN, height: pictureHeight(width) }]}
    />
  </TouchableOpacity>
);

const MARGIN = 8;
const pictureHeight = (width: number) => ((width - 2 * MARGIN) * 80) / 272;

/** With its margins. */
export const bannerHeight = (width: number) => pictureHeight(width) + 2 * MARGIN;

const styles = StyleSheet.create({ picture: { margin: MARGIN, borderRadius: 2 } });
