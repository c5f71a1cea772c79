import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { DateRangePopup } from './DateRangePopup';
import { type PeriodSearch, periods, usePeriod } from './periods';

interface Props {
  /** The period to begin with, instead of today. */
  first?: PeriodSearch;
  onSearch: (search: PeriodSearch) => void;
  /** Lower, without a ground of its own. */
  compact?: boolean;
}

/** Periods side by side. */
export function VisitPeriodBar({ first, onSearch, compact = false }: Props) {
  const { current, choose, popup } = usePeriod(onSearch, first);
  return (
    <View style={compact ? styles.compactBar : styles.bar}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.tags, { paddingHorizontal: compact ? 12 : 16 }]}
      >
        {periods.map(period => {
          const isCurrent = period === current;
          return (
            <TouchableOpacity
              key={period.key}
              accessibilityRole="radio"
              aria-checked={isCurrent}
              hitSlop={8}
              style={[
                styles.tag,
                compact && styles.compactTag,
                isCurrent && styles.currentTag,
                compact && isCurrent && styles.framedTag,
              ]}
              onPress={() => choose(period)}
            >
              <Text style={[styles.text, isCurrent && styles.currentText]}>{period.text}</Text>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
      <DateRangePopup {...popup} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 60, backgroundColor: colors.ground },
  compactBar: { height: 44 },
  tags: { alignItems: 'center', gap: 8 },
  tag: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
  compactTag: { height: 24, borderRadius: 12, borderColor: colors.line },
  currentTag: { borderColor: colors.paleBlue, backgroundColor: colors.paleBlue },
  framedTag: { borderColor: colors.blue },
  text: { fontSize: 12, color: colors.ink },
  currentText: { color: colors.blue },
});
