import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { ImageViewer } from '#/platform/ui/ImageViewer';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** Ids of stored photos, or addresses. */
  images?: readonly string[];
  /** The side of a thumbnail. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

const VIEWED_SIZE = 300;

/** Stored photos as thumbnails; a press shows them all in full, beginning with that one. */
export function PhotoGrid({ images = [], size = 72, style }: Props) {
  const [viewed, setViewed] = useState<number>();
  const sized = (side: number) => images.map(image => resizeImageUrl(imageURL(image), side, side));
  return (
    <View style={[styles.grid, style]}>
      {sized(size).map((address, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: the same photo may be there twice
          key={index}
          accessibilityRole="imagebutton"
          accessibilityLabel={`照片${index + 1}`}
          onPress={() => setViewed(index)}
        >
          <FastImage source={{ uri: address }} style={[styles.photo, { width: size, height: size }]} />
        </TouchableOpacity>
      ))}
      {viewed !== undefined && (
        <ImageViewer images={sized(VIEWED_SIZE)} index={viewed} onClose={() => setViewed(undefined)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  photo: { borderRadius: 2, backgroundColor: colors.line },
});
