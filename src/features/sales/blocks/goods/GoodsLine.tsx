import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { imageURL, resizeImageUrl } from '#/platform/images';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

const SIZE = 72;

interface Props {
  image?: string;
  name?: string;
  /** Over the corner of the picture. */
  label?: string;
  /** Under the name. */
  children?: ReactNode;
  /** At the end of the line. */
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Goods with their picture, and what a page tells of them. */
export const GoodsLine = ({ image, name, label, children, right, style }: Props) => (
  <View style={[styles.line, style]}>
    <View>
      <FastImage
        source={{ uri: image && resizeImageUrl(imageURL(image), SIZE, SIZE) }}
        style={styles.picture}
      />
      {label && <Text style={styles.label}>{label}</Text>}
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {children}
    </View>
    {right}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  picture: { width: SIZE, height: SIZE, borderRadius: 4, backgroundColor: colors.ground },
  label: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 4,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.red,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 14, lineHeight: 18, fontWeight: 'bold', color: colors.ink },
});
