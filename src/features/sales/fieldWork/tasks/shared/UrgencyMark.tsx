import { StyleSheet, Text } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  emergency_level?: Id;
  importance_level?: Id;
}

function markOf(level: number) {
  if (level > 6) return undefined;
  if (level === 6) return { text: '!!!', color: colors.red };
  if (level === 5) return { text: '!!', color: colors.orange };
  return { text: '!', color: colors.blue };
}

/** How urgent and important a task is. */
export function UrgencyMark({ emergency_level, importance_level }: Props) {
  const mark = markOf(Number(emergency_level) + Number(importance_level));
  return mark ? <Text style={[styles.mark, { color: mark.color }]}>{mark.text}</Text> : null;
}

const styles = StyleSheet.create({ mark: { fontSize: 16, fontWeight: 'bold' } });
