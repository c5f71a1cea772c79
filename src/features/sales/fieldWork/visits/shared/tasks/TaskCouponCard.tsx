import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { TaskCoupon } from '#/features/sales/fieldWork/tasks/shared/records';
import { known } from '#/shell/common/text';
import { theme } from '#/ui/common/theme/plainTheme';

interface Props {
  coupon: TaskCoupon;
  status?: 'normal' | 'used';
  /** It was issued against a competitor. */
  showCop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A coupon that a task is about. */
export const TaskCouponCard = ({ coupon, status = 'normal', showCop = false, style }: Props) => (
  <View style={[styles.card, style]}>
    {showCop && <Text style={[styles.tag, styles.competitor]}>竞对</Text>}
    <Text style={[styles.sign, status === 'used' && styles.used]}>
      ￥<Text style={styles.amount}>{coupon.sub_value}</Text>
    </Text>
    <Text style={styles.rule}>{known`满${coupon.full_value}可用,不含押金`}</Text>
    <Text numberOfLines={1} style={[styles.name, status === 'used' && styles.used]}>
      {coupon.name}
    </Text>
    {status === 'used' ? (
      <Text style={styles.tag}>已使用</Text>
    ) : (
      <Text style={styles.end}>{known`${coupon.end_date_day || coupon.end_date}过期`}</Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: '48%',
    gap: 2,
    padding: 8,
    borderRadius: theme.$radius_md,
    backgroundColor: theme.$fill_base,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)',
  },
  sign: { fontSize: 12, color: theme.$global_important },
  amount: { fontSize: 24 },
  rule: { fontSize: 12, color: theme.$color_text_secondary },
  name: { fontSize: 14, fontWeight: 'bold', color: theme.$color_text_base },
  used: { color: theme.$color_text_secondary },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 4,
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 16,
    color: theme.$fill_base,
    backgroundColor: theme.$color_text_secondary,
  },
  competitor: { position: 'absolute', top: 8, right: 8, backgroundColor: theme.$global_important },
  end: { fontSize: 12, color: theme.$global_important },
});
