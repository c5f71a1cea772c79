import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StoredPicture } from '#/ui/sales/StoredPicture';
import type { GoodsSku } from './records';

interface ItemProps {
  data: Pick<GoodsSku, 'sku_img' | 'sku_name'>;
  imageSize?: number;
  /** Marks the goods as recommended for the first time. */
  isNew?: boolean;
  onPress?: () => void;
}

/** A small tile of recommended goods. */
export const RecommendItem = ({ data, imageSize = 87, isNew = true, onPress }: ItemProps) => (
  <TouchableOpacity accessibilityRole="button" style={[styles.tile, { width: imageSize }]} onPress={onPress}>
    <View>
      <StoredPicture name={data.sku_img} size={imageSize} resizeMode="cover" />
      {isNew && <Text style={styles.new}>新推荐</Text>}
    </View>
    <Text style={styles.name} numberOfLines={1}>
      {data.sku_name}
    </Text>
  </TouchableOpacity>
);

interface SubtitleProps {
  title?: string;
  /** Under it, smaller. */
  subtitle?: string;
  /** Of the chosen tab. */
  important?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** The tab of what goods are recommended by. */
export const Subtitle = ({ title, subtitle, important = false, style, onPress }: SubtitleProps) => (
  <TouchableOpacity
    accessibilityRole="tab"
    aria-selected={important}
    style={[styles.tab, style]}
    onPress={onPress}
  >
    {title && <Text style={[styles.title, important && styles.important]}>{title}</Text>}
    {subtitle && <Text style={[styles.subtitle, important && styles.important]}>{subtitle}</Text>}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tile: { gap: 8 },
  new: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    paddingHorizontal: 4,
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.red,
  },
  name: { fontSize: 12, color: colors.ink },
  tab: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  subtitle: { fontSize: 12, color: colors.grey },
  important: { color: colors.red },
});
