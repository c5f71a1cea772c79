import { StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { BackImg } from '../shared/BackImg';
import type { Side } from '../shared/records';
import { nameOf, sharesOf } from '../shares';
import { BattleProgress } from './BattleProgress';

const results: Record<string, string | undefined> = { 1: '胜利', 2: '失败' };

interface Props {
  /** 1 won, 2 lost. */
  status?: number | string;
  sides?: Side[];
  onPress: () => void;
}

/** The contest that the user is in. */
export function PKCard({ status = 0, sides = [], onPress }: Props) {
  if (sides.length < 2) return null;
  return (
    <View style={styles.card}>
      <BackImg icon="icon/current_pk_back2" />
      <View style={styles.header}>
        <BackImg icon="icon/current_pk_title_back" />
        <Text style={styles.title}>当前挑战</Text>
        <Text style={styles.note}>PK值每日9:00更新</Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={14} style={styles.result} onPress={onPress}>
          <Text style={styles.pill}>{results[status] ?? '进行中'}</Text>
          <CommonIcon name="ic_arrow_right" size={12} color={colors.white} />
        </TouchableOpacity>
      </View>
      <Battle sides={sides} />
    </View>
  );
}

/** Two sides share one bar, of more each has its own. */
function Battle({ sides }: { sides: Side[] }) {
  const [ours, ...others] = sharesOf(sides);
  if (others.length === 1) {
    const [rival] = others;
    return (
      <BattleProgress
        icon="icon/pk_progress_line2"
        share={ours.share}
        titles={['我方', nameOf(rival.side)]}
        values={[ours.side.pk_value, rival.side.pk_value]}
      />
    );
  }
  return [ours, ...others].map(({ side, share }, place) => (
    <BattleProgress
      // biome-ignore lint/suspicious/noArrayIndexKey: a side is its place
      key={place}
      icon={place === 0 ? 'icon/my_progress2' : 'icon/other_progress2'}
      share={share}
      titles={[place === 0 ? '我方' : nameOf(side), side.pk_value]}
    />
  ));
}

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 12, paddingBottom: 24, borderRadius: 8, overflow: 'hidden' },
  header: { height: 46, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.white },
  note: { flex: 1, fontSize: 10, color: 'rgba(255, 255, 255, 0.6)' },
  result: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pill: {
    minWidth: 53,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: 'rgba(8, 13, 51, 0.4)',
  },
});
