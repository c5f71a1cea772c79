/*
 * Draws a bar with a bubble above its filled end and a row of steps below it. `levelProgress`
 * turns the points into a filled width and a number of reached steps; the width places the bubble
 * through `bubbleLeft`, and the number picks the step that gets a ring. All of it rests on one
 * width, computed from the window instead of measured.
 */
import { ImageBackground, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { levelProgress } from './levels';
import type { SalaryLevel } from './records';

/** The card's margins and paddings. */
const AROUND = 64;
/**
 * Used for the bubble's style and its position alike, so that the two cannot drift apart.
 */
const BUBBLE = 38;

/** Where a bubble of its width stands over the end of the filled part. */
function bubbleLeft(points: number, filled: number, width: number) {
  if (points < 0) return 0;
  // The bubble is centred on the end of the fill: filled to 100, it starts at 100 - 19 = 81. On a
  // full bar of 300 it starts at 300 - 38 = 262, so that it ends with the bar instead of sticking
  // out.
  return filled === width ? width - BUBBLE : filled - BUBBLE / 2;
}

/** This month's points on the way over the salary levels. */
export function LevelProgress({ info, color }: { info: SalaryLevel; color: string }) {
  const { level = '', lastscore, thisscore, progress: steps = [] } = info;
  // In a window 375 wide this gives 311. The step cells share the real width of the card, so the
  // fill meets the dots only while `AROUND` agrees with the card's styles.
  const width = useWindowDimensions().width - AROUND;
  // The last reached step has the index `reached - 1`. With none reached that is -1, and no dot
  // gets the ring.
  const { reached, filled } = levelProgress(steps, thisscore, width);
  const isWarned = level.toLowerCase().includes('p1') && Number(lastscore) < 0;
  return (
    <View>
      <ImageBackground
        source={{ uri: getImageUrl('icon/icon_progress_arrow') }}
        resizeMode="stretch"
        style={[styles.bubble, { left: bubbleLeft(Number(thisscore), filled, width) }]}
      >
        <Text numberOfLines={1} style={[styles.points, { color: isWarned ? colors.red : color }]}>
          {thisscore}
        </Text>
      </ImageBackground>
      <View style={styles.track}>
        <View style={[styles.fill, { width: filled }]} />
      </View>
      <View style={styles.steps}>
        {steps.map(({ score, name }, index) => (
          <View key={`${score} ${name}`} style={styles.step}>
            <View style={[styles.dot, index === reached - 1 && [styles.ring, { backgroundColor: color }]]} />
            <Text style={[styles.text, { color }]}>{score}</Text>
            <Text numberOfLines={1} style={[styles.text, { color }]}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The margin of -7 lifts the dots onto the track. A dot with its margins and a ring without any
 * are both 10 high, so their centre lies 5 - 7 = -2 from the track's lower edge, the middle of its
 * 4.
 */
const styles = StyleSheet.create({
  bubble: { width: BUBBLE, height: 22, alignItems: 'center', paddingTop: 2 },
  points: { fontSize: 11, fontWeight: 'bold' },
  track: { height: 4, marginTop: 6, borderRadius: 2, backgroundColor: 'rgba(255, 255, 255, 0.35)' },
  fill: { height: 4, borderRadius: 2, backgroundColor: colors.white },
  steps: { flexDirection: 'row', marginTop: -7 },
  step: { flex: 1, alignItems: 'center', gap: 2 },
  dot: { width: 6, height: 6, marginVertical: 2, borderRadius: 3, backgroundColor: colors.white },
  ring: {
    width: 10,
    height: 10,
    marginVertical: 0,
    borderWidth: 2,
    borderRadius: 5,
    borderColor: colors.white,
  },
  text: { fontSize: 10 },
});
