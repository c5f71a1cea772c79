import { ScrollView, Text, TouchableOpacity, View } from 'react-native';
import { createAppStyles } from '#/common-components/sales/appStyles';
import { BottomMask } from '#/common-components/sales/controls';
import { StaticIcon } from '#/common-components/sales/StaticIcon';
import { Button } from '#/facade/Button';
import type { TaskRecord } from '../../../tasks/shared/records';
import { isOpen } from '../../../tasks/shared/taskTypes';
import { VisitTaskItem } from '../../../tasks/shared/VisitTaskItem';

interface Props {
  tasks: readonly TaskRecord[];
  onPressTask: (task: TaskRecord) => void;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks which tasks a visit has done. The page keeps the ticks. */
export const TaskChoiceMask = ({ tasks, onPressTask, onClose, onConfirm }: Props) => (
  <BottomMask style={styles.place}>
    <View style={styles.sheet}>
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text style={styles.title}>选择今日完成任务</Text>
          <Text style={styles.count}>
            {`已选${tasks.filter(({ checked }) => checked).length}/${tasks.filter(isOpen).length}`}
          </Text>
        </View>
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="关闭" hitSlop={20} onPress={onClose}>
          <StaticIcon icon="icon/new/icon_grey_close" size={12} />
        </TouchableOpacity>
      </View>
      <ScrollView style={styles.tasks}>
        {tasks.length === 0 && <Text style={styles.none}>当前暂无任务</Text>}
        {tasks.map((task, index) => (
          <VisitTaskItem
            key={task.id ?? `group ${index}`}
            task={task}
            isTicked={task.checked}
            onTick={task.id === undefined ? undefined : () => onPressTask(task)}
          />
        ))}
      </ScrollView>
      <Button type="primary" radius={false} onPress={onConfirm}>
        确定
      </Button>
    </View>
  </BottomMask>
);

const styles = createAppStyles({
  place: { justifyContent: 'flex-end' },
  sheet: { backgroundColor: '$fill_base' },
  header: { height: 74, flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  titles: { gap: 6 },
  title: { fontSize: 16, fontWeight: 'bold', color: '$color_text_base' },
  count: { fontSize: 14, color: '$global_important' },
  tasks: { height: 380, paddingHorizontal: 16 },
  none: { marginTop: 40, fontSize: 14, textAlign: 'center', color: '$color_icon_base' },
});
