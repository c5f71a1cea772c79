import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { TargetCard } from './cards';
import { CoveredSlots } from './progress/CoveredSlots';
import { TargetBar } from './progress/TargetBar';
import { TargetRings } from './progress/TargetRings';

interface Props {
  card: TargetCard;
  /** Shows the whole target. */
  open: () => void;
}

export function TargetCardView({ card: { title, caption, figures, coverage }, open }: Props) {
  const [shown, show] = useState(0);
  const figure = figures[shown]?.figure;
  const slots = figure?.visit_value_list ?? figure?.week_list ?? [];
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text style={styles.title}>{title}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`查看全部${title}`}
          hitSlop={12}
          style={styles.all}
          onPress={open}
        >
          <Text style={styles.allText}>查看全部</Text>
          <StaticIcon icon="icon/iOS-arrow/arrow_right_black_large" size={14} />
        </TouchableOpacity>
      </View>
      {figures.length === 2 && (
        <SegmentedButtons
          buttons={figures.map(({ name = '' }) => ({ name }))}
          styles={buttonStyles}
          onPress={(_, index) => show(index)}
        />
      )}
      {coverage ? (
        <CoveredSlots caption={caption} coverage={coverage} slots={coverage.acc_list} />
      ) : (
        <TargetBar caption={caption} value={figure?.real_value} target={figure?.target_value} />
      )}
      {slots.length > 0 && <TargetRings slots={slots} target={figure?.target_value} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 8, backgroundColor: colors.white },
  header: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  all: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  allText: { fontSize: 12, color: colors.ink },
});

const buttonStyles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16 },
  button: { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.silver },
  grey: { backgroundColor: colors.white },
  filled: { borderColor: colors.blue },
});
