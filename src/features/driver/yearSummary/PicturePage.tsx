import type { ReactNode } from 'react';
import { imgUrl } from '#/platform/images';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { CStyleSheet, FastImage, View } from '#/ui/common/primitives';

/** The pictures were drawn for a screen of 414 by 812. */
export const SCALE = DEVICE_WIDTH / 414;
export const PICTURE_HEIGHT = 812 * SCALE;

export const picture = (name: string, extension?: 'gif') => ({
  uri: imgUrl(`summary/${name}`, false, extension),
});

/** One page of the report, on its picture. */
export function PicturePage({ image, children }: { image: string; children: ReactNode }) {
  return (
    <View style={styles.page}>
      <FastImage source={picture(image)} style={styles.picture} />
      {children}
    </View>
  );
}

const styles = CStyleSheet.create({
  page: { flex: 1, width: DEVICE_WIDTH, overflow: 'hidden' },
  // Long screens have room below the picture.
  picture: { position: 'absolute', top: 0, width: DEVICE_WIDTH, height: PICTURE_HEIGHT, minHeight: '100%' },
});
