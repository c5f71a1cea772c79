import { StyleSheet, Text, View } from 'react-native';
import type { TaskCoupon } from '#/features/sales/fieldWork/tasks/shared/records';
import { known } from '#/shell/common/text';
import { theme } from '#/ui/common/theme/plainTheme';

/** A coupon that a task is about. */
export const TaskCouponCard = ({ coupon }: { coupon: TaskCoupon }) => (
  <View style={styles.card}>
    <Text style={styles.sign}>
      ￥<Text style={styles.amount}>{coupon.sub_value}</Text>
    </Text>
    <Text style={styles.rule}>{known`满${coupon.full_value}可用,不含押金`}</Text>
    <Text numberOfLines={1} style={styles.name}>
      {coupon.name}
    </Text>
    <Text style={styles.end}>{known`${coupon.end_date_day || coupon.end_date}过期`}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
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
  end: { fontSize: 12, color: theme.$global_important },
});
