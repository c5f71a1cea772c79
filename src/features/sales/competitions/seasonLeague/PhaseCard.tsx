import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { SegmentProgress } from '#/ui/sales/controls/SegmentProgress';
import { type LeaguePhase, numberOf } from './records';

const states: Record<string, { name: string; color: string } | undefined> = {
  1: { name: '未开始', color: colors.grey },
  2: { name: '进行中', color: colors.blue },
  3: { name: '已结束', color: colors.red },
};

interface Props {
  phase: LeaguePhase;
  /** Missing while there is nothing to see yet. */
  onPress?: () => void;
}

/** What a phase of the season has brought, and how far its target is reached. */
export function PhaseCard({ phase, onPress }: Props) {
  const { phases_active_nums_avg: average, phases_target: target } = phase;
  const status = Number(phase.status);
  const state = states[status];
  const hasStarted = status !== 1;
  const outcome = numberOf(average) < numberOf(target) ? '未达成' : '已达成';
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      activeOpacity={0.8}
      disabled={!onPress}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.name}>
          {phase.phases_name}
        </Text>
        <Text style={[styles.text, { color: state?.color }]}>{state?.name}</Text>
      </View>
      <View style={styles.tiles}>
        <FigureTile style={styles.tile} value={shown(phase.phases_total_coin)} name="累计贡献值" />
        <FigureTile style={styles.tile} value={shown(phase.phases_coe)} name="赛段日活系数" />
        <FigureTile
          style={styles.tile}
          value={shown(phase.phases_coin)}
          name="最终贡献值"
          valueStyle={shown(phase.phases_coin) !== '-' && styles.final}
        />
      </View>
      <View style={styles.row}>
        <Text style={styles.text}>{`日活目标${status === 3 ? outcome : ''}`}</Text>
        {hasStarted && <Text style={styles.text}>{`${average ?? '-'}/${target ?? '-'}`}</Text>}
      </View>
      <SegmentProgress
        total={(hasStarted && numberOf(target)) || 100}
        list={[{ number: hasStarted ? numberOf(average) : 0, color: colors.blue, from: 'left' }]}
      />
    </TouchableOpacity>
  );
}

/** A figure can be a text with a unit, such as "80%". */
const shown = (figure?: Figure) => (isEmpty(figure) || Number(figure) === 0 ? '-' : figure);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, color: colors.darkGrey },
  tiles: { flexDirection: 'row', gap: 12 },
  tile: { flex: 1, height: 64, borderRadius: 4, backgroundColor: colors.ground },
  final: { color: colors.blue },
});
