import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ShadowCard } from '#/features/sales/blocks/ShadowCard';
import { colors } from '#/ui/common/theme/colors';
import { StoreTitle } from '#/ui/sales/cards/StoreCardItem/StoreTitle';
import type { VipTask } from '../records';

interface Props {
  task: VipTask;
  /** Without it the card is only read. */
  onPress?: () => void;
}

export function VipTaskCard({ task, onPress }: Props) {
  const { company_id, company_name, extend = {} } = task;
  const isDone = Number(task.status) === 1;
  return (
    <ShadowCard>
      <TouchableOpacity
        accessibilityRole={onPress && 'button'}
        disabled={!onPress}
        style={styles.card}
        onPress={onPress}
      >
        <View style={styles.row}>
          <View style={styles.store}>
            <StoreTitle info={{ comp_id: company_id, comp_name: company_name }} onClick={onPress} />
          </View>
          <Text style={[styles.status, isDone && styles.done]}>{isDone ? '已完成' : '待完成'}</Text>
        </View>
        <Text style={styles.target}>{extend.target}</Text>
        <Text style={styles.note}>{`下发时间：${extend.create_time ?? ''}`}</Text>
        <Text style={styles.remark}>{extend.remark}</Text>
        {isDone && <Text style={styles.remark}>{`完成情况说明：${extend.feed_back ?? ''}`}</Text>}
        <View style={styles.row}>
          <Text style={styles.note}>{`推送人：${extend.op_name ?? ''}`}</Text>
          <Text style={styles.note}>{`${isDone ? '' : '期望'}完成时间：${extend.finish_time ?? ''}`}</Text>
        </View>
      </TouchableOpacity>
    </ShadowCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderRadius: 4, backgroundColor: colors.white },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 },
  store: { flex: 1 },
  status: {
    alignSelf: 'center',
    paddingHorizontal: 6,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: '#9F9F9F',
  },
  done: { backgroundColor: colors.green },
  target: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  remark: { fontSize: 12, lineHeight: 18, color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
});
