import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Figure } from '#/platform/numbers';
import { PercentRing } from '#/ui/common/drawing/PercentRing';
import { colors } from '#/ui/common/theme/colors';
import type { TargetSlot } from '../records';

interface Props {
  slots: readonly TargetSlot[];
  /** Of each of them. */
  target?: Figure;
}

const SIZE = 32;

function Ring({ slot: { real_value = 0, is_show }, target = 0 }: { slot: TargetSlot; target?: Figure }) {
  const [value, whole] = [Number(real_value) || 0, Number(target) || 0];
  const isReached = whole !== 0 && value >= whole;
  const color = isReached ? colors.white : Number(is_show) ? colors.blue : colors.grey;
  const figure = (
    <Text numberOfLines={1} style={[styles.figure, { color }]}>
      {real_value}
    </Text>
  );
  if (isReached) return <View style={[styles.disc, styles.reached]}>{figure}</View>;
  if (value === 0) return <View style={[styles.disc, styles.untouched]}>{figure}</View>;
  return (
    // The ring leaves room for half of its line around itself.
    <PercentRing
      size={SIZE + 2}
      strokeWidth={2}
      percent={value / (whole || value)}
      defaultColor={colors.ground}
      strokeColor={colors.blue}
      style={styles.ring}
    >
      {figure}
    </PercentRing>
  );
}

/** What each day or week has brought of its target. */
export function TargetRings({ slots, target }: Props) {
  const isWide = slots.some(({ desc = '' }) => desc.length > 2);
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {slots.map((slot, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place
        <View key={index} style={[styles.slot, isWide && styles.wide]}>
          <Ring slot={slot} target={target} />
          <Text numberOfLines={1} style={styles.label}>
            {slot.desc}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexGrow: 1,
    justifyContent: 'space-around',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 4,
    paddingBottom: 16,
  },
  slot: { width: SIZE, alignItems: 'center', gap: 4 },
  wide: { width: 68 },
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
  },
  reached: { backgroundColor: colors.blue },
  untouched: { borderWidth: 1, borderColor: '#E5E5E5' },
  ring: { margin: -1 },
  figure: { maxWidth: SIZE - 4, fontSize: 12, fontWeight: 'bold' },
  label: { fontSize: 10, color: colors.grey },
});
