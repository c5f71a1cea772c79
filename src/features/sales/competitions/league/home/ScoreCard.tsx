import { StyleSheet, Text, View } from 'react-native';
import type { Figure } from '#/platform/numbers';
import { Countdown } from '#/ui/common/Countdown';
import { colors } from '#/ui/common/theme/colors';
import { useRemaining } from '#/ui/common/useRemaining';
import { BackImg } from '../shared/BackImg';

interface Props {
  score?: Figure;
  /** Of the current scene, in seconds since 1970. */
  start?: number | string;
  end?: number | string;
}

/** What the user has won so far, and how long the scene still runs. */
export const ScoreCard = ({ score = 0, ...scene }: Props) => (
  <View style={styles.card}>
    <BackImg icon="icon/score_back" />
    <View style={styles.row}>
      <Text style={styles.text}>当前总积分值</Text>
      <Text style={styles.score}>{score}</Text>
    </View>
    <View style={styles.band}>
      <TimeLeft {...scene} />
    </View>
  </View>
);

function TimeLeft({ start = 0, end = 0 }: Props) {
  const [untilStart, untilEnd] = [useRemaining(start), useRemaining(end)];
  if (untilStart > 0) return <Text style={styles.text}>本场暂未开始，您可选择PK对手</Text>;
  if (untilEnd === 0) return <Text style={styles.text}>本场活动已结束</Text>;
  return (
    <>
      <Text style={styles.text}>距本场结束还有</Text>
      <Countdown
        showDays
        time={end}
        seperate={{ d: '天', h: '时', m: '分', s: '秒' }}
        styles={countdownStyles}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { height: 92, marginTop: 12, marginHorizontal: 12, borderRadius: 8, overflow: 'hidden' },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  text: { fontSize: 14, color: colors.white },
  score: { fontSize: 30, fontWeight: 'bold', color: colors.white },
  band: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: 'rgba(8, 13, 51, 0.4)',
  },
});

const box = { backgroundColor: 'rgba(112, 245, 254, 0.3)' };
const countdownStyles = {
  commonWrap: box,
  millisecondWrap: box,
  textStyle: { color: colors.white },
  seperatorText: { fontSize: 10, color: '#B7FAFE' },
};
