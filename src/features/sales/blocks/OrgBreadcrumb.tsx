import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props<Organisation> {
  path: readonly Organisation[];
  onPress: (organisation: Organisation) => void;
  /** For a dark ground. */
  isDark?: boolean;
}

/**
 * The way down to an organisation, whose end stays in sight. That one can be opened as well: again, or in place of one
 * that couldn't be.
 */
export function OrgBreadcrumb<Organisation extends { org_id?: Id; org_name?: string }>({
  path,
  onPress,
  isDark,
}: Props<Organisation>) {
  const row = useRef<ScrollView>(null);
  const look = isDark ? dark : light;
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
      onContentSizeChange={() => row.current?.scrollToEnd()}
    >
      {path.map((organisation, index) => {
        const isLast = index === path.length - 1;
        return (
          <TouchableOpacity
            key={organisation.org_id ?? index}
            accessibilityRole="button"
            style={styles.step}
            onPress={() => onPress(organisation)}
          >
            <Text style={isLast ? look.current : look.link}>{organisation.org_name}</Text>
            {!isLast && <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" size={10} />}
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 1, height: 46 },
  content: { alignItems: 'center', paddingHorizontal: 16 },
  step: { height: 46, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 6 },
});

const light = StyleSheet.create({
  link: { fontSize: 14, color: colors.blue },
  current: { fontSize: 14, color: colors.grey },
});

const dark = StyleSheet.create({
  link: { fontSize: 14, color: '#C4C3CB' },
  current: { fontSize: 16, fontWeight: 'bold', color: colors.white },
});
