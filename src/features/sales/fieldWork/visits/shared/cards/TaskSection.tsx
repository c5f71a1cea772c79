/*
 * Counts the tasks that are no longer open, shows that number against the total, and lists every
 * task below in the order given.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { TaskRecord } from '#/features/sales/fieldWork/tasks/shared/records';
import { isOpen } from '#/features/sales/fieldWork/tasks/shared/taskTypes';
import { VisitTaskItem } from '#/features/sales/fieldWork/tasks/shared/VisitTaskItem';
import { colors } from '#/ui/common/theme/colors';

/** The tasks of a visit's day, and how many of them are done; nothing when there were none. */
export function TaskSection({ tasks }: { tasks: readonly TaskRecord[] }) {
  // Without this an empty day would show the heading with a green 0/0, since 0 is not less than 0.
  if (tasks.length === 0) return null;
  // Of three tasks with one still open this gives 2, shown as 2/3 with the 2 in red; at 3/3 it
  // turns green.
  const done = tasks.filter(task => !isOpen(task)).length;
  return (
    <View>
      <View style={styles.header}>
        <Text style={styles.title}>任务内容</Text>
        <Text style={styles.total}>
          <Text style={done < tasks.length ? styles.open : styles.complete}>{done}</Text>
          {`/${tasks.length}`}
        </Text>
      </View>
      {tasks.map((task, index) => (
        <VisitTaskItem key={task.id ?? `group ${index}`} task={task} />
      ))}
    </View>
  );
}

/**
 * `open` and `complete` colour only the nested count; its size comes from `total`, as nested text
 * inherits it.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 12 },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  total: { fontSize: 14, color: colors.grey },
  open: { color: '#FA7070' },
  complete: { color: colors.green },
});
