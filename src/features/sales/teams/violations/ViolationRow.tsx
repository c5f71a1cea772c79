/*
 * Draws a white card with a title, a subtitle held to two lines and an optional description.
 * `ViolationRow` takes ready strings, and `renderViolation` turns a `Violation` record into them
 * in the shape a list's `renderItem` expects. Whether `onPress` is given decides the button role,
 * the arrow and whether the card reacts at all; `renderViolation` gives none, so its cards can't
 * be pressed.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Violation } from './records';

interface Props {
  title?: string;
  subtitle: string;
  description?: string;
  /** Leads on, which an arrow tells. */
  onPress?: () => void;
}

/** What somebody has been punished for, or how often. */
export const ViolationRow = ({ title, subtitle, description, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    style={styles.row}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text numberOfLines={2} style={styles.subtitle}>
        {subtitle}
      </Text>
      {description && <Text style={styles.description}>{description}</Text>}
    </View>
    {onPress && <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />}
  </TouchableOpacity>
);

/**
 * Missing parts are filtered out before joining, so a record that has only the `op_date`
 * '2020-05-01' shows that date alone, without leading spaces.
 */
export const renderViolation = ({ item }: { item: Violation }) => (
  <ViolationRow
    title={item.punish_level_name}
    subtitle={[item.break_rule_type_name, item.op_date].filter(Boolean).join('  ')}
    description={item.punish_reason && `原因：${item.punish_reason}`}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 12,
    marginBottom: 8,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 6 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  subtitle: { fontSize: 12, lineHeight: 18, color: colors.grey },
  description: { fontSize: 12, lineHeight: 18, color: colors.darkGrey },
});
