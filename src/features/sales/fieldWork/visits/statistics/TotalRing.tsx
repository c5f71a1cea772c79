import { useMemo } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { ChartView } from '#/ui/sales/optionCharts';
import type { TeamVisits } from '../records';

interface Props {
  name: string;
  total?: Id;
  /** What the total is made of. */
  shares?: TeamVisits['circle'];
}

/** A total within the ring of its shares. */
export function TotalRing({ name, total, shares = [] }: Props) {
  const { width } = useWindowDimensions();
  const option = useMemo(() => teamVisitPieOption(shares), [shares]);
  return (
    <View style={styles.card}>
      <View style={styles.middle}>
        <View style={styles.ring}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.total}>{total}</Text>
        </View>
      </View>
      {shares.length > 0 && <ChartView option={option} width={width - 32} height={250} />}
    </View>
  );
}

const teamVisitPieOption = (shares: NonNullable<Props['shares']>) => ({
  tooltip: { trigger: 'item' as const, formatter: '{a} <br/> {b}: {c} ({d}%)' },
  series: [
    {
      name: '访问来源',
      type: 'pie' as const,
      radius: ['50%', '65%'],
      label: {
        formatter: '{b}\n{d}%',
        // Small phones have no room for a long name beside the ring.
        overflow: 'breakAll' as const,
        backgroundColor: 'transparent',
        borderWidth: 0,
        borderRadius: 4,
      },
      // Long enough that a label under the ring stays clear of it.
      labelLine: { length: 24 },
      data: shares.map(share => ({ ...share, value: Number(share.num) })),
    },
  ],
});

const styles = StyleSheet.create({
  card: { minHeight: 190, marginBottom: 8, paddingHorizontal: 16, backgroundColor: colors.white },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  ring: {
    width: 160,
    height: 160,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 10,
    borderRadius: 80,
    borderColor: colors.ground,
  },
  name: { fontSize: 12, color: colors.grey },
  total: { fontSize: 24, fontWeight: 'bold', color: colors.ink },
});
