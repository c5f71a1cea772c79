import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CouponStrip } from '#/features/sales/blocks/coupons/CouponStrip';
import { known } from '#/shell/common/text';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { TaskRecord } from './records';
import { CALL_TYPE, taskCoupons, taskDetailText, taskTitle } from './taskTexts';
import { isSkuGroup } from './taskTypes';

interface Props {
  task: TaskRecord;
  isTicked?: boolean;
  /** Without it the row is only read. */
  onTick?: () => void;
}

/** A task that a visit can do, with its tick. */
export function VisitTaskItem({ task, isTicked = false, onTick }: Props) {
  const isDone = Number(task.status) === 1;
  const isUrgent = Number(task.object_type) === CALL_TYPE || isSkuGroup(task);
  const coupons = taskCoupons(task);
  const detail = taskDetailText(task);
  return (
    <View style={styles.row}>
      <TouchableOpacity
        role="checkbox"
        aria-checked={isDone || isTicked}
        aria-label={taskTitle(task)}
        disabled={isDone || !onTick}
        hitSlop={12}
        onPress={onTick}
      >
        <StaticIcon icon={`icon/icon_dan${isDone ? '_dis' : isTicked ? '_p' : ''}`} size={18} />
      </TouchableOpacity>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={[styles.title, isDone && styles.done]}>
            {taskTitle(task)}
          </Text>
          <View style={[styles.mark, isUrgent && styles.urgent]} />
        </View>
        {detail !== '' && <Text style={styles.detail}>{detail}</Text>}
        {coupons.length > 0 && (
          <CouponStrip
            coupons={coupons.map(({ name, sub_value, full_value, end_date_day }) => ({
              worth: sub_value,
              name,
              condition: known`满${full_value}可用`,
              period: known`${end_date_day}过期`,
            }))}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  texts: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1, fontSize: 14, lineHeight: 18, fontWeight: 'bold', color: colors.ink },
  done: { color: colors.grey },
  mark: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#FFAC38' },
  urgent: { backgroundColor: '#FA7070' },
  detail: { fontSize: 12, lineHeight: 18, color: colors.grey },
});
