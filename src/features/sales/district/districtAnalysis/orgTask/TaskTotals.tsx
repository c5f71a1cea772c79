import { StyleSheet, Text, View } from 'react-native';
import { FittingText } from '#/ui/common/primitives';
import { Tag } from '#/ui/common/tags/Tag';
import { colors } from '#/ui/common/theme/colors';
import type { Totals } from './records';

/** What an organisation has reached in an activity. */
export const TaskTotals = ({ totals }: { totals: Totals }) => (
  <View style={styles.row}>
    <View style={styles.cell}>
      <Text style={styles.name}>累计收益（元）</Text>
      <FittingText style={styles.value}>{totals.total_reward_value ?? 0}</FittingText>
      <Tag data={{ name: '收益越高奖励越高！' }} style={styles.notice} textStyle={styles.noticeText} />
    </View>
    <View style={styles.cell}>
      <Text style={styles.name}>任务完成数</Text>
      <Text style={styles.value}>
        {totals.total_complete_count ?? 0}
        <Text style={styles.whole}>{`/${totals.total_item_count ?? 0}`}</Text>
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 20 },
  cell: { flex: 1, alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  name: { fontSize: 13, color: colors.darkGrey },
  value: { fontSize: 28, lineHeight: 36, fontWeight: 'bold', color: colors.ink },
  whole: { fontSize: 16, color: colors.grey },
  notice: { paddingHorizontal: 8, borderRadius: 9, backgroundColor: '#FFF0EF' },
  noticeText: { fontSize: 11, color: colors.red },
});
