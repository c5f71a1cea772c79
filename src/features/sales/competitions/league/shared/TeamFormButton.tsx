/*
 * Draws a small button whose text, colours and readiness to be pressed follow from one status
 * number. While it is free it may carry a badge with a score, which hangs over the upper corner at
 * the side the caller names. The same side also aligns the text once the user has applied.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Figure } from '#/platform/numbers';
import { LinearGradientView } from '#/ui/common/drawing/LinearGradientView';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

/**
 * A status without an entry leaves the pill blank, and it can't be pressed either, as only 1
 * enables it.
 */
const texts: Record<string, string | undefined> = { 1: '组团', 2: '已满', 3: '已申请' };

interface Props {
  /** 1 free, 2 full, 3 applied. */
  status: number;
  /** What a team with it would gain. */
  score?: Figure;
  /** Where the score reaches out to. */
  direction?: 'left' | 'right';
  onPress: () => void;
}

/** Asks to form a team with somebody. */
export function TeamFormButton({ status, score, direction = 'right', onPress }: Props) {
  // Guards both the press and the badge, so a full or applied button shows no score even if one is
  // passed.
  const isFree = status === 1;
  // The button is 60 wide, and the badge is fixed 40 from the opposite edge. It thus overlaps the
  // button by 20 and grows outward from there, however long the score is.
  const outward = direction === 'left' ? styles.toLeft : styles.toRight;
  // The badge needs a score that converts to a number other than 0, so a missing score, 0 and "0"
  // show none. An applied button loses its background, and its text moves to the outer edge.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!isFree}
      style={[
        styles.pill,
        status === 2 && styles.full,
        status === 3 && [styles.applied, { alignItems: direction === 'left' ? 'flex-end' : 'flex-start' }],
      ]}
      onPress={onPress}
    >
      <Text style={[styles.text, status === 2 && styles.dimmed]}>{texts[status]}</Text>
      {isFree && Boolean(Number(score)) && (
        <View style={[styles.score, outward]}>
          <LinearGradientView
            style={StyleSheet.absoluteFill}
            startColor="#FFF6C6"
            stopColor="#FFDC87"
            x2="100%"
            y2="0%"
          />
          <Text style={styles.scoreText}>{score}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * The pill itself must not clip its content, because the score sits 10 above it and reaches past
 * its side. The score clips its own, to round the gradient behind it.
 */
const styles = StyleSheet.create({
  pill: {
    width: 60,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.blue,
  },
  full: { backgroundColor: colors.paleBlue },
  applied: { backgroundColor: 'transparent' },
  text: { fontSize: 14, color: colors.white },
  dimmed: { color: colors.blue, opacity: 0.6 },
  score: {
    position: 'absolute',
    top: -10,
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
  },
  toLeft: { right: 40 },
  toRight: { left: 40 },
  scoreText: { fontSize: 10, lineHeight: 16, color: '#A26B00' },
});
