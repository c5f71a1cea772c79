import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { GoodsCard } from '#/features/sales/blocks/formRows/GoodsCard';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Timeout } from '#/ui/sales/Timeout';
import type { AfterSaleTask } from './records';

const DONE = 3;

const timeOf = (moment: AfterSaleTask['valid_start_at']) =>
  moment && dayjs(typeof moment === 'string' ? Number(moment) * 1000 : moment).format('YYYY-MM-DD HH:mm');

interface Props {
  task: AfterSaleTask;
  /** It is for somebody else to see to. */
  isTeam?: boolean;
}

/** A complaint that a salesperson has to see to: the merchant, the goods and the time left. */
export function TaskCard({ task, isTeam }: Props) {
  const { goods_img, ssu_name, apply_amount, tags, apply_business_type_name } = task.ext ?? {};
  return (
    <View style={styles.card}>
      <Text style={[styles.hint, styles.time]}>申请时间 {timeOf(task.valid_start_at)}</Text>
      <View style={styles.merchant}>
        <StaticIcon icon="icon/icon_shop_b" size={16} />
        <Text style={styles.name} numberOfLines={1}>
          {task.company_name}
        </Text>
        <Text style={styles.hint}>{task.company_id}</Text>
        <Text style={styles.kind}>{apply_business_type_name}</Text>
      </View>
      <GoodsCard goods={{ pic: goods_img, name: ssu_name, format: apply_amount, tags }} />
      <View style={styles.foot}>
        {Number(task.curr_status) === DONE ? (
          <Text style={styles.hint}>已完成</Text>
        ) : (
          <>
            <Timeout endTime={task.valid_end_at} />
            {!isTeam && <Text style={styles.pill}>立即处理</Text>}
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 12, backgroundColor: colors.white },
  hint: { fontSize: 12, color: colors.grey },
  time: {
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
  },
  merchant: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 16, paddingTop: 12 },
  name: { flexShrink: 1, fontSize: 14, color: colors.ink },
  kind: { flexGrow: 1, fontSize: 12, textAlign: 'right', color: colors.ink },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: 16,
  },
  pill: {
    overflow: 'hidden',
    paddingHorizontal: 12,
    borderRadius: 14,
    fontSize: 12,
    lineHeight: 28,
    color: colors.white,
    backgroundColor: colors.blue,
  },
});
