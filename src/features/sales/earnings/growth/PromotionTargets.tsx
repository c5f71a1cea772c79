/*
 * Draws a white card with a fixed heading and hint, then a row for each promotion target in the
 * order given. A row holds the target's name and description, and a pill that is red with 已达成 or
 * grey with 未达成. It keeps no state and sorts nothing, so with no targets just the heading and hint
 * remain.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Separate } from '#/ui/sales/Separate';
import type { PromotionTarget } from './records';

/** What the user has to reach for the next level. */
export const PromotionTargets = ({ targets = [] }: { targets?: readonly PromotionTarget[] }) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.bar} />
      <Text style={styles.title}>晋级资格</Text>
      <View style={styles.bar} />
    </View>
    <Text style={[styles.grey, styles.tip]}>处于晋级月，并达成以下目标，可获得晋级</Text>
    {targets.map(({ target_name, desc, is_complete }, index) => {
      // Number() lets 1 and '1' count alike as reached. A missing value becomes NaN and null
      // becomes 0, so both show as 未达成.
      const isReached = Number(is_complete) === 1;
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: a target is its place
        <Fragment key={index}>
          <Separate spacing={16} />
          <View style={styles.row}>
            <View style={styles.texts}>
              <Text style={styles.name}>{target_name}</Text>
              <Text style={styles.grey}>{desc}</Text>
            </View>
            <Text style={[styles.pill, isReached && styles.reached]}>{isReached ? '已达成' : '未达成'}</Text>
          </View>
        </Fragment>
      );
    })}
  </View>
);

/**
 * The pill's radius of 12 is half its line height of 24, which makes its ends round; change them
 * together. On iOS a Text needs overflow hidden to clip its background to the radius.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 32, paddingVertical: 16, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  bar: { width: 16, height: 3, borderRadius: 2, backgroundColor: colors.red },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  tip: { marginTop: 8, marginBottom: 16, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  grey: { fontSize: 12, color: colors.grey },
  pill: {
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: colors.white,
    backgroundColor: '#BFBFBF',
  },
  reached: { backgroundColor: colors.red },
});
