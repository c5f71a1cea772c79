import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { TaskRecord } from '#/features/sales/fieldWork/tasks/shared/records';
import { taskCoupons, taskDetailText } from '#/features/sales/fieldWork/tasks/shared/taskTexts';
import { isOpen, isSkuGroup } from '#/features/sales/fieldWork/tasks/shared/taskTypes';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { theme } from '#/ui/common/theme/plainTheme';
import { withLeftBar } from '#/ui/common/wheels/withLeftBar';
import { checkable } from '#/ui/sales/Checkbox/checkable';
import { withShadow } from '#/ui/sales/withShadow';
import { TaskCouponCard } from './TaskCouponCard';

interface Props {
  task: TaskRecord;
  onPress: () => void;
}

const Card = withShadow()(withLeftBar(checkable(Content)));

function Content({ task, onPress }: Props) {
  const { object_type_name, task_name, checked = false, count, complete_num, total_num } = task;
  const title = [object_type_name, task_name].filter(text => !isEmpty(text)).join('-');
  const [coupon] = taskCoupons(task);
  const detail = taskDetailText(task);
  return (
    <TouchableOpacity
      role="checkbox"
      aria-label={title}
      aria-checked={checked || !isOpen(task)}
      disabled={!isOpen(task)}
      activeOpacity={0.8}
      style={[styles.content, checked && styles.ticked]}
      onPress={onPress}
    >
      <View style={styles.head}>
        <Text style={[styles.title, checked && styles.tickedTitle]}>{title}</Text>
        {isSkuGroup(task) && !isEmpty(count) && (
          <Text style={[styles.count, complete_num === total_num && styles.complete]}>{`${count}>`}</Text>
        )}
      </View>
      {coupon && <TaskCouponCard coupon={coupon} style={styles.coupon} />}
      {detail !== '' && <Text style={styles.detail}>{detail}</Text>}
    </TouchableOpacity>
  );
}

function barColor(task: TaskRecord) {
  if (!isOpen(task)) return theme.$fill_disabled;
  return task.checked || isSkuGroup(task) ? 'important' : 'base';
}

/** A task that a visit can do; a press ticks it. */
export const TaskItemCard = (props: Props) => (
  <Card
    {...props}
    barColor={barColor(props.task)}
    checked={props.task.checked}
    checkedType="important"
    disabled={!isOpen(props.task)}
  />
);

const styles = StyleSheet.create({
  content: { minHeight: 76, gap: 8, padding: 12 },
  ticked: { backgroundColor: '#FCD9D2' },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: theme.$color_text_base },
  tickedTitle: { color: theme.$global_important },
  count: { fontSize: 12, color: colors.red },
  complete: { color: theme.$color_text_secondary },
  coupon: { width: '100%' },
  detail: { fontSize: 14, lineHeight: 18, color: theme.$color_text_secondary },
});
