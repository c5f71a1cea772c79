import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props<Organisation> {
  path: readonly Organisation[];
  onPress: (organisation: Organisation) => void;
  /** On a dark ground, where the last one can be opened as well: again, or in place of one that couldn't be. */
  isDark?: boolean;
}

/** The way down to an organisation, whose end stays in sight. */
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
      {path.map((organisation, index) =>
        index === path.length - 1 ? (
          <Text
            key={organisation.org_id ?? index}
            accessibilityRole={isDark ? 'button' : undefined}
            style={[styles.last, look.current]}
            onPress={isDark ? () => onPress(organisation) : undefined}
          >
            {organisation.org_name}
          </Text>
        ) : (
          <TouchableOpacity
            key={organisation.org_id ?? index}
            accessibilityRole="button"
            style={styles.step}
            onPress={() => onPress(organisation)}
          >
            <Text style={look.link}>{organisation.org_name}</Text>
            <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" size={10} />
          </TouchableOpacity>
        ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 1, height: 46 },
  content: { alignItems: 'center', paddingHorizontal: 16 },
  last: { lineHeight: 46 },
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
