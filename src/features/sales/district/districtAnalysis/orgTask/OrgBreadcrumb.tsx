import { useRef } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Organisation } from './records';

interface Props {
  path: readonly Organisation[];
  onPress: (organisation: Organisation) => void;
}

/** The way down to an organisation. Those above it can be opened. */
export function OrgBreadcrumb({ path, onPress }: Props) {
  const row = useRef<ScrollView>(null);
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
          <Text key={organisation.org_id} style={styles.current}>
            {organisation.org_name}
          </Text>
        ) : (
          <TouchableOpacity
            key={organisation.org_id}
            accessibilityRole="button"
            style={styles.step}
            onPress={() => onPress(organisation)}
          >
            <Text style={styles.link}>{organisation.org_name}</Text>
            <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" size={10} />
          </TouchableOpacity>
        ),
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, height: 46 },
  content: { alignItems: 'center', paddingHorizontal: 16 },
  step: { height: 46, flexDirection: 'row', alignItems: 'center', gap: 6, paddingRight: 6 },
  link: { fontSize: 14, color: colors.blue },
  current: { fontSize: 14, color: colors.grey },
});
