import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { RateBar } from '../shared/RateBar';

type Rate = number | string;

export interface PkChallenge {
  challenge_date?: string;
  self_name?: string;
  other_name?: string;
  self_rate?: Rate;
  other_rate?: Rate;
  scene_name?: string;
  season_name?: string;
  event_name?: string;
  challenge_status?: number | string;
}

const lost = { text: '失败', icon: 'icon/watch_fail', color: '#C6DAEA', textColor: '#4E759E' };
const drawn = { ...lost, text: '平局', icon: 'icon/watch_ draw' };
const won = { text: '胜利', icon: 'icon/watch_victory', color: '#FFD900', textColor: '#A26B00' };
const soon = { text: '即将开始', icon: undefined, color: colors.blue, textColor: colors.white };

const statuses: Record<string, typeof lost | typeof soon | undefined> = {
  1: won,
  2: { ...won, text: '轻松胜利' },
  3: drawn,
  4: lost,
  5: lost,
  6: { ...soon, text: '进行中', color: colors.green },
  7: soon,
  8: soon,
  9: soon,
  10: drawn,
};

interface SideProps {
  name: string;
  rate?: Rate;
  color: string;
}

/** A side that has reached nothing yet still has a bar to see. */
const Side = ({ name, rate = '', color }: SideProps) => (
  <View style={styles.side}>
    <Text numberOfLines={1} style={styles.sideName}>{`${name} ${rate}%`}</Text>
    <RateBar
      percent={rate === 0 ? 20 : Number(rate)}
      unfilled={false}
      style={styles.bar}
      barStyle={{ backgroundColor: color }}
    />
  </View>
);

/** A contest between the manager's team and another one. */
export function PkChallengeCard({ challenge }: { challenge: PkChallenge }) {
  const { season_name, event_name, scene_name = '', challenge_date = '' } = challenge;
  const status = statuses[Number(challenge.challenge_status)];
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.season}>
          {season_name}
          <Text style={styles.match}>{event_name}</Text>
        </Text>
        {status && (
          <View style={[styles.status, { backgroundColor: status.color }]}>
            {status.icon && <StaticIcon icon={status.icon} size={12} />}
            <Text style={[styles.statusText, { color: status.textColor }]}>{status.text}</Text>
          </View>
        )}
      </View>
      <Text numberOfLines={1} style={styles.scene}>
        {scene_name + challenge_date}
      </Text>
      <Side name={`${challenge.self_name ?? ''}（我方）`} rate={challenge.self_rate} color={colors.red} />
      <Side name={challenge.other_name ?? ''} rate={challenge.other_rate} color={colors.blue} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, paddingTop: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  season: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: colors.red },
  match: { color: colors.white },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 6,
    borderRadius: 8,
  },
  statusText: { fontSize: 10, lineHeight: 16 },
  scene: { fontSize: 12, lineHeight: 16, color: 'rgba(255, 255, 255, 0.5)' },
  side: { gap: 4 },
  sideName: { fontSize: 12, lineHeight: 16, color: colors.white },
  bar: { marginRight: 40 },
});
