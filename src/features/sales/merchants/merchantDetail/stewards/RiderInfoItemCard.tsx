import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { RoundImg } from './RoundImg';
import type { StewardListItem } from './records';

interface Props {
  info: StewardListItem;
  onPress: () => void;
}

/** A steward in a list. One who can't take any more merchants can be looked at all the same. */
export const RiderInfoItemCard = ({ info, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.6} style={styles.row} onPress={onPress}>
    <RoundImg icon={info.head_img} size={48} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {info.driver_name}
        </Text>
        <StaticIcon icon="icon/star" size={10} />
        <Text style={styles.star}>{`${info.star ?? 2}.0`}</Text>
      </View>
      <Text style={styles.figures}>
        <Text style={styles.bound}>{`已绑定${info.company_count ?? ''}`}</Text>
        {` | 30天内服务数${info.service_times_30 ?? ''}`}
      </Text>
    </View>
    <Text style={[styles.button, info.is_bind === false && styles.full]}>绑定</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 6, marginHorizontal: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, marginRight: 4, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  star: { fontSize: 14, color: colors.grey },
  figures: { fontSize: 12, color: colors.grey },
  bound: { fontWeight: 'bold', color: colors.blue },
  button: {
    width: 56,
    height: 28,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 28,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.blue,
  },
  full: { backgroundColor: '#E0EAFE' },
});
