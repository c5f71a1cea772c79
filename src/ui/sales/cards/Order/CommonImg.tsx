import type { StyleProp } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, FastImage, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ImageStyle, ViewStyle } from '#/ui/common/theme/resolve';

interface CommonImgProps {
  /** The address of the picture. */
  image?: string;
  size?: number;
  /** The logo shows while the picture loads, when it fails and when there is none. */
  displayLoadErrorImage?: boolean;
  /** Without a picture no room is kept for one. */
  isRenderEmptyWithoutImg?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** The picture of an ordered item. */
export function CommonImg(props: CommonImgProps) {
  const { image, size = 58, displayLoadErrorImage = true, isRenderEmptyWithoutImg = false } = props;
  const styles = useStyles(defaults, props.styles);
  if (!image && isRenderEmptyWithoutImg) return null;
  return (
    <View style={[{ width: size, height: size }, props.style]}>
      {displayLoadErrorImage && (
        <View style={styles.defaultImgBox}>
          <CommonIcon name="ic_fenmarl_logo" size={(34 / 58) * size} color="$icon_color_sub" />
        </View>
      )}
      {image && (
        <FastImage
          source={{ uri: image }}
          style={[{ width: size, height: size }, styles.image as ImageStyle]}
        />
      )}
    </View>
  );
}

const defaults = CStyleSheet.create({
  image: { borderRadius: 8 },
  defaultImgBox: {
    ...CStyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '$crm_content_bg_color',
  },
});
