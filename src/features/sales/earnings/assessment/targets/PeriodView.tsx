import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { CoveredSlots } from '../progress/CoveredSlots';
import { TargetBar } from '../progress/TargetBar';
import { TargetRings } from '../progress/TargetRings';
import type { TargetPeriod } from '../records';

interface Props {
  periods: readonly TargetPeriod[];
  /** The place of the one that shows at first. */
  first: number;
  caption: string;
  unit: string;
  /** Shows people or teams in place of figures. */
  covers?: boolean;
}

/** The periods of a target, one at a time. */
export function PeriodView({ periods, first, caption, unit, covers = false }: Props) {
  const [chosen, choose] = useState<number>();
  // Loaded again, there may be more or fewer.
  const place = Math.max(0, Math.min(chosen ?? first, periods.length - 1));
  const period = periods[place] ?? {};
  const slots = period.inner_list ?? [];
  const { width } = useWindowDimensions();

  const offset = useRef(new Animated.Value(place)).current;
  useEffect(() => {
    Animated.timing(offset, { toValue: place, duration: 250, useNativeDriver: true }).start();
  }, [offset, place]);
  const translateX = offset.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });

  const mover = (step: number, label: string, icon: string) => {
    const next = place + step;
    const isDisabled = next < 0 || next >= periods.length;
    return (
      <TouchableOpacity
        disabled={isDisabled}
        accessibilityRole="button"
        accessibilityLabel={label}
        hitSlop={12}
        style={[styles.mover, step < 0 ? styles.back : styles.forward, isDisabled && styles.disabled]}
        onPress={() => choose(next)}
      >
        <StaticIcon icon={icon} size={12} />
      </TouchableOpacity>
    );
  };

  return (
    <View style={styles.card}>
      <View style={styles.window}>
        <Animated.View style={[styles.pages, { transform: [{ translateX }] }]}>
          {periods.map(({ peroid_date, real_value = '-', target_value = '-' }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a period is its place
            <View key={index} aria-hidden={index !== place} style={[styles.page, { width }]}>
              <Text style={styles.grey}>{peroid_date}</Text>
              <Text style={styles.value}>
                {real_value}
                <Text style={styles.unit}>{` ${unit}`}</Text>
              </Text>
              <Text style={styles.grey}>{`${caption} ${target_value}${unit}`}</Text>
            </View>
          ))}
        </Animated.View>
        {periods.length > 1 && mover(-1, '上一周期', 'icon/new/icon_black_arrow_left')}
        {periods.length > 1 && mover(1, '下一周期', 'icon/iOS-arrow/arrow_right_black_large')}
      </View>
      {covers ? (
        slots.length > 0 && <CoveredSlots caption={caption} coverage={period} slots={slots} />
      ) : (
        <>
          <TargetBar caption={caption} value={period.real_value} target={period.target_value} />
          {slots.length > 0 && <TargetRings slots={slots} target={period.target_value} />}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  window: { overflow: 'hidden', justifyContent: 'center' },
  pages: { flexDirection: 'row' },
  page: { alignItems: 'center', gap: 8, paddingVertical: 20 },
  grey: { fontSize: 12, color: colors.grey },
  value: { fontSize: 32, fontWeight: 'bold', color: colors.blue },
  unit: { fontSize: 14 },
  mover: {
    position: 'absolute',
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.ground,
  },
  back: { left: 16 },
  forward: { right: 16 },
  disabled: { opacity: 0.3 },
});
