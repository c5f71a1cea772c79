import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { PeriodResult } from '../records';

const icons: Record<string, string | undefined> = { 1: 'icon/underway_aim', 2: 'icon/success_aim' };

/** How the periods of this month have ended. */
export const PeriodResults = ({ results = [] }: { results?: readonly PeriodResult[] }) => (
  <View style={styles.card}>
    <Text style={styles.title}>本月目标达成情况</Text>
    {results.map(({ reach_status, peroid_date, reach_desc }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a period is its place
      <View key={index} style={styles.row}>
        <StaticIcon icon={icons[String(reach_status)] ?? 'icon/failure_aim'} size={18} />
        <Text style={styles.period}>{peroid_date}</Text>
        <Text style={styles.result}>{reach_desc}</Text>
      </View>
    ))}
    {results.length === 0 && <Text style={styles.empty}>暂无数据</Text>}
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: 8, paddingHorizontal: 16, paddingBottom: 8, backgroundColor: colors.white },
  title: { paddingVertical: 16, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  period: { flex: 1, fontSize: 14, color: colors.ink },
  result: { flexShrink: 1, fontSize: 14, color: colors.darkGrey },
  empty: { paddingVertical: 32, fontSize: 14, textAlign: 'center', color: colors.grey },
});
