/*
 * Draws the two cards about the user's own result in a scene: the contribution with its rank, and
 * the progress towards the GMV target. Both take the same record, which may be missing, and show
 * '-' in place of absent figures. GmvCard works out the percentage and leaves the choice of colour
 * and wording to outcomeOf, which goes by the phase's status.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { clamp } from '#/platform/numbers';
import { PercentRing } from '#/ui/common/drawing/PercentRing';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { numberOf, type SceneRankInTeam } from './records';

/**
 * Includes undefined, since curr_sale_rank is optional; hence the optional chaining and the empty
 * fallback in the cards.
 */
type Own = SceneRankInTeam['curr_sale_rank'];

/** What the user has contributed. A press leads to the figures behind it. */
export const OwnCoin = ({ own, onPress }: { own: Own; onPress?: () => void }) => (
  <View style={[styles.card, styles.centred]}>
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={onPress && '过程指标'}
      disabled={!onPress}
      hitSlop={8}
      style={styles.row}
      onPress={onPress}
    >
      <Text style={styles.coin}>{own?.coin ?? '-'}</Text>
      {onPress && <StaticIcon icon="icon/right_dark_grey_arrow" size={12} />}
    </TouchableOpacity>
    <Text style={styles.text}>本场贡献值</Text>
    <Text style={styles.pill}>
      {'贡献值排名 '}
      <Text style={styles.red}>{`第${own?.num ?? '-'}名`}</Text>
    </Text>
  </View>
);

/** How the reached value looks in a phase with this status, and what is said of it. */
function outcomeOf(status: number, hasReached: boolean) {
  if (status === 2) return { color: colors.blue, text: '增量价值GMV目标' };
  // Any other status, such as 1 for a phase that hasn't started, has no outcome. GmvCard then
  // leaves out the reached value and the sentence, and shows just the target after the slash.
  if (status !== 3) return undefined;
  return hasReached
    ? { color: '#63D1A0', text: '增量价值GMV目标已达成' }
    : { color: colors.red, text: '增量价值GMV目标未达成' };
}

/** How far the user has reached the scene's target. */
export function GmvCard({ own, status }: { own: Own; status: number }) {
  // The target is parsed with parseFloat rather than numberOf because a missing one must become
  // NaN, not 0: a reached value of 0 would otherwise count as having met it.
  const { amount_increment_gmv: reached, scene_target: target } = own ?? {};
  // Without a target, nothing reaches it.
  const goal = Number.parseFloat(String(target));
  // Comparing with NaN gives false, so an ended phase without a target reads as not reached. For
  // the percentage, 50 of 80 gives 62.5, 120 of 80 gives 150 and is held at 100, and a NaN
  // quotient falls back to 0.
  const outcome = outcomeOf(status, numberOf(reached) >= goal);
  // 0 of 0 is nothing.
  const percent = clamp((100 * numberOf(reached)) / goal || 0, 0, 100);
  // The ring takes a fraction and the text a percentage, so 62.5 goes to the ring as 0.625 and is
  // written as 62.5%.
  return (
    <View style={[styles.card, styles.row]}>
      <View style={styles.texts}>
        <Text style={styles.text}>
          {outcome && <Text style={[styles.reached, { color: outcome.color }]}>{reached ?? '-'}</Text>}
          {`/${target ?? '-'} 增量价值GMV`}
        </Text>
        <Text style={styles.text}>{outcome?.text}</Text>
      </View>
      <PercentRing
        size={80}
        strokeWidth={6}
        startAngle={90}
        percent={percent / 100}
        defaultColor={colors.ground}
        strokeColor={colors.blue}
      >
        <Text style={styles.percent}>{`${percent.toFixed(1)}%`}</Text>
      </PercentRing>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 8, backgroundColor: colors.white },
  centred: { alignItems: 'center', gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  coin: { fontSize: 36, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, color: colors.darkGrey },
  pill: {
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: colors.darkGrey,
    backgroundColor: colors.ground,
  },
  red: { color: colors.red },
  texts: { flex: 1, gap: 8 },
  reached: { fontSize: 20, fontWeight: 'bold' },
  percent: { fontSize: 12, fontWeight: 'bold', color: colors.ink },
});
