import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { FittingText } from '#/platform/ui/FittingText';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** What a list of goods is about. */
export type GoodsListType =
  'recommend' | 'collect' | 'similar' | 'store_report' | 'search_report' | 'stateless';

interface Props {
  type: GoodsListType;
  /** Whether the goods are a favourite, or chosen for a report. */
  status?: boolean;
  title?: string;
  desc?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** The prices of a goods item, with the button that its list has for them. */
export const SSUItem = ({ type, status = false, title, desc, style, onPress }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.prices}>
      <FittingText style={styles.title}>{title}</FittingText>
      <FittingText style={styles.desc}>{desc}</FittingText>
    </View>
    {type === 'recommend' && (
      <TouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.favourite} onPress={onPress}>
        <StaticIcon icon={status ? 'icon/collect_s' : 'icon/collect'} />
        <Text style={[styles.title, status && styles.red]}>{status ? '已收藏' : '收藏'}</Text>
      </TouchableOpacity>
    )}
    {type === 'search_report' && (
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={8}
        style={[styles.select, !status && styles.filled]}
        onPress={onPress}
      >
        <Text style={[styles.selectText, !status && styles.white]}>{status ? '取消' : '选择'}</Text>
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  prices: { flex: 1, gap: 4 },
  title: { fontSize: 12, lineHeight: 16, color: colors.grey },
  desc: { fontSize: 14, lineHeight: 18, fontWeight: 'bold', color: colors.red },
  favourite: { minWidth: 40, alignItems: 'center', gap: 2 },
  red: { color: colors.red },
  select: {
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.blue,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  filled: { backgroundColor: colors.blue },
  selectText: { fontSize: 12, color: colors.blue },
  white: { color: colors.white },
});
