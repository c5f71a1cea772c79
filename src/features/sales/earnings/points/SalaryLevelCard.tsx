/*
 * Draws the salary level on a background picture: rank and badge, range, last month's points, the
 * progress of this month and a closing sentence. `levelLook` picks the pictures and the text
 * colour from the level and last month's points, and the same colour goes on to `LevelProgress`.
 * The progress is left out while this month's points are missing or the number 0. Presses are
 * handed to the two callbacks, so the card itself opens nothing.
 */
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { getImageUrl, StaticIcon } from '#/ui/sales/StaticIcon';
import { LevelProgress } from './LevelProgress';
import { levelLook } from './levels';
import type { SalaryLevel } from './records';

interface Props {
  info: SalaryLevel;
  openRules: () => void;
  /** Tells what the tag beside the level means. */
  explainTag: () => void;
}

/** The salesperson's salary level, and how far he is on the way to the next one. */
export function SalaryLevelCard({ info, openRules, explainTag }: Props) {
  // `level` and `range` are put into a template string, where undefined would appear as a word.
  // `explain` needs its default because its parts are read directly; a part that is missing simply
  // adds nothing to the sentence.
  const { level = '', range = '', lastscore, thisscore, is_regulars, explain = {} } = info;
  // For "P2-1" with 0 points last month this gives brown texts and the badge `icon_rank_p2_1`. A
  // P1 level with 0 points turns grey instead, with pictures to match.
  const look = levelLook(info);
  const color = { color: look.color };
  return (
    <ImageBackground
      source={{ uri: getImageUrl(look.back) }}
      resizeMode="cover"
      style={styles.card}
      imageStyle={styles.back}
    >
      <View style={styles.row}>
        <Text style={[styles.rank, color]}>{info.rank}</Text>
        <StaticIcon icon={look.badge} size={20} />
        {!isEmpty(is_regulars) && (
          <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={explainTag}>
            <ImageBackground source={{ uri: getImageUrl(look.tag) }} resizeMode="stretch" style={styles.tag}>
              <Text style={[styles.tagText, color]}>{is_regulars}</Text>
            </ImageBackground>
          </TouchableOpacity>
        )}
        <Text accessibilityRole="button" style={[styles.rules, color]} onPress={openRules}>
          规则说明
        </Text>
      </View>
      <Text style={[styles.small, color]}>{`薪级 ${level}     积分范围 ${range}`}</Text>
      <Text style={[styles.small, styles.label, color]}>上月积分</Text>
      <Text style={[styles.points, color]}>{lastscore}</Text>
      <View style={styles.progress}>
        {!isEmpty(thisscore) && thisscore !== 0 && <LevelProgress info={info} color={look.color} />}
      </View>
      <Text style={[styles.small, styles.summary, color]}>
        {explain.head}
        <Text style={styles.goal}>{explain.score}</Text>
        {explain.middle}
        <Text style={styles.goal}>{explain.rank}</Text>
        {explain.tail}
      </Text>
    </ImageBackground>
  );
}

/**
 * The side margins and paddings, 4 times 16, are the 64 that `LevelProgress` takes off the
 * window's width; change them together. The rounding is in `back` because it has to reach the
 * image and not just the view around it.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, padding: 16 },
  back: { borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rank: { flexShrink: 1, fontSize: 18, fontWeight: 'bold' },
  tag: { height: 18, justifyContent: 'center', paddingHorizontal: 8 },
  tagText: { fontSize: 10 },
  rules: { marginLeft: 'auto', paddingVertical: 8, fontSize: 12 },
  small: { fontSize: 12 },
  label: { marginTop: 12 },
  points: { marginTop: 2, fontSize: 28, fontWeight: 'bold' },
  // The card keeps its height without a progress.
  progress: { minHeight: 82 },
  summary: { marginTop: 8, lineHeight: 18, textAlign: 'center' },
  goal: { fontSize: 14, fontWeight: 'bold' },
});
