import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ImageViewer } from '#/platform/ui/ImageViewer';
import { Carousel } from '#/ui/common/carousel/Carousel';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';

/** Pictures of goods, one after the other. A press shows them on the whole window. */
export function Pictures({ images }: { images: readonly string[] }) {
  const [opened, open] = useState<number>();
  return (
    <View style={styles.square}>
      <Carousel height={deviceWidth} autoplayTimeout={5000} showIndicators={images.length > 1} styles={dots}>
        {images.map((uri, index) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
            key={index}
            activeOpacity={1}
            accessibilityRole="imagebutton"
            accessibilityLabel={`图片${index + 1}`}
            onPress={() => open(index)}
          >
            <FastImage source={{ uri }} resizeMode="contain" style={styles.square} />
          </TouchableOpacity>
        ))}
      </Carousel>
      {opened !== undefined && <ImageViewer images={images} index={opened} onClose={() => open(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  square: { width: deviceWidth, height: deviceWidth, backgroundColor: colors.white },
});

/** They stand on light pictures. */
const dots = {
  indicatorItemLine: { width: 4, backgroundColor: colors.lightGrey, opacity: 1 },
  indicatorItemLineActive: { width: 11, backgroundColor: colors.blue },
};
