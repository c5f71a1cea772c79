import { ScrollView, Text, TouchableOpacity, View } from 'react-native';
import { createAppStyles } from '#/ui/common/theme/appStyles';
import { DateRangePopup } from './DateRangePopup';
import { type PeriodSearch, periods, usePeriod } from './periods';

interface Props {
  onSearch: (search: PeriodSearch) => void;
  /** Lower, without a ground of its own. */
  compact?: boolean;
}

/** Periods side by side. */
export function VisitPeriodBar({ onSearch, compact = false }: Props) {
  const { current, choose, popup } = usePeriod(onSearch);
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

const styles = createAppStyles({
  bar: { height: 60, backgroundColor: '$fill_body' },
  compactBar: { height: 44 },
  tags: { alignItems: 'center', gap: 8 },
  tag: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: '$fill_base',
    backgroundColor: '$fill_base',
  },
  compactTag: { height: 24, borderRadius: 12, borderColor: '$border_color_secondary' },
  currentTag: { borderColor: '$global_base_4', backgroundColor: '$global_base_4' },
  framedTag: { borderColor: '$global_base' },
  text: { fontSize: 12, color: '$color_text_base' },
  currentText: { color: '$global_base' },
});
