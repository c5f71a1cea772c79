/*
 * Sums up today's tasks at a merchant's in one row. While some are open, a badge counts them;
 * otherwise the total is shown as done, such as 3/3. With 2 of 5 open the badge says 2, and a
 * press hands the same 2 to onPress.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import type { TaskRecord } from '../../tasks/shared/records';
import { isOpen } from '../../tasks/shared/taskTypes';

interface Props {
  tasks: readonly TaskRecord[];
  /** Told how many are open. */
  onPress: (open: number) => void;
}

/** How much there is to do at a merchant's; nothing when there are no tasks. */
export function TaskRow({ tasks, onPress }: Props) {
  // An empty list has no open tasks either, so without this the row would read as done, with 0/0.
  if (tasks.length === 0) return null;
  const open = tasks.filter(isOpen).length;
  const count = (
    <View style={styles.count}>
      {open > 0 ? (
        <Text style={styles.open}>{`${open}项未完成`}</Text>
      ) : (
        <Text style={styles.done}>{`已完成${tasks.length}/${tasks.length}`}</Text>
      )}
    </View>
  );
  return <Item title="今日任务" showArrow right={count} onPress={() => onPress(open)} />;
}

const styles = StyleSheet.create({
  count: { flex: 1, alignItems: 'flex-end', marginRight: 4 },
  open: {
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: '#ED6130',
  },
  done: { fontSize: 14, color: colors.grey },
});
