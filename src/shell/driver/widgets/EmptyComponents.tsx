import { imgUrl } from '#/platform/images';
import { CStyleSheet, FastImage, Text, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';

const defaults = CStyleSheet.create({
  container: { width: '100%', height: 500, alignItems: 'center', justifyContent: 'center' },
  image: { width: 114, height: 120 },
  text: { fontSize: '$font_size_sm', color: '$text_color_sub' },
});

interface EmptyComponentsProps {
  content?: string;
  style?: StyleOverrides<typeof defaults>;
}

/** Stands in the place of a list without rows. */
export function EmptyComponents({ content = '暂无数据', style }: EmptyComponentsProps) {
  const styles = useStyles(defaults, style);
  return (
    <View style={styles.container}>
      <FastImage style={styles.image} source={{ uri: imgUrl('common/icon_empty') }} />
      <Text style={styles.text}>{content}</Text>
    </View>
  );
}
