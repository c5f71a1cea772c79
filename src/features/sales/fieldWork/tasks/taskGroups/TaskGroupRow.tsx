import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isYes } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import type { TaskGroupRecord } from '../shared/records';
import { groupColor } from './taskGroups';

interface Props {
  info: TaskGroupRecord;
  onPress: () => void;
}

function stateOf({ task_undone, overtime }: TaskGroupRecord) {
  if (isYes(overtime)) return '已过期';
  return Number(task_undone) === 0 ? '已完成' : undefined;
}

/** The tasks of one kind, and how far they are. */
export function TaskGroupRow({ info, onPress }: Props) {
  const state = stateOf(info);
  const color = groupColor(info);
  return (
    <View style={styles.card}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {info.task_type_name}
        </Text>
        <Text numberOfLines={1} style={styles.info}>
          {info.task_info}
        </Text>
      </View>
      <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onPress}>
        {state ? (
          <Text style={styles.info}>{state}</Text>
        ) : (
          <Text style={[styles.pill, { color, borderColor: color }]}>去完成</Text>
        )}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginTop: 8,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 8 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  info: { fontSize: 12, color: colors.grey },
  pill: {
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 13,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 24,
    color: colors.ink,
  },
});
