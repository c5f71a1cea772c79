import { StyleSheet, Text, View } from 'react-native';
import { lost, Tag, type TagLook, won } from '#/features/sales/competitions/league/shared/ResultTag';
import { colors } from '#/ui/common/theme/colors';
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

const drawn = { ...lost, label: '平局', icon: 'icon/watch_ draw' };
const soon = { label: '即将开始', bgColor: colors.blue };

const statuses: Record<string, TagLook | undefined> = {
  1: won,
  2: { ...won, label: '轻松胜利' },
  3: drawn,
  4: lost,
  5: lost,
  6: { label: '进行中' },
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
        {status && <Tag {...status} />}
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
  scene: { fontSize: 12, lineHeight: 16, color: 'rgba(255, 255, 255, 0.5)' },
  side: { gap: 4 },
  sideName: { fontSize: 12, lineHeight: 16, color: colors.white },
  bar: { marginRight: 40 },
});
