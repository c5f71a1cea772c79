import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { MerchantTasks } from '#/features/sales/fieldWork/tasks/shared/MerchantTasks';
import type { TaskRecord } from '#/features/sales/fieldWork/tasks/shared/records';
import { isCompetitorReport, isOpen, isSkuGroup } from '#/features/sales/fieldWork/tasks/shared/taskTypes';
import { bottomHeight } from '#/platform/screen';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { BottomMask } from '#/ui/common/popups/BottomMask';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { IconButton } from '#/ui/sales/IconButton';
import { TaskItemCard } from './TaskItemCard';

interface Props {
  /** Of the merchant; they keep the ticks. */
  tasks: MerchantTasks;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks which tasks a visit has done. */
export const TaskChoiceMask = observer(({ tasks, onClose, onConfirm }: Props) => {
  const { goPage } = usePageMoves();
  const { visibleTaskList: list, companyId } = tasks;

  const press = (task: TaskRecord) => {
    if (sessionInfo.app.isManager) return;
    if (!isCompetitorReport(task) && !isSkuGroup(task)) {
      tasks.pressItem(task);
      return;
    }
    // These are done on pages of their own.
    onClose();
    goPage(isSkuGroup(task) ? 'ViewTaskToday' : 'Quaylo', { companyId });
  };

  return (
    <BottomMask style={styles.place} onClose={onClose}>
      <View style={styles.sheet}>
        <View style={styles.header}>
          <View style={styles.titles}>
            <Text style={styles.title}>选择今日完成任务</Text>
            <Text style={styles.count}>
              {`已选${list.filter(({ checked }) => checked).length}/${list.filter(isOpen).length}`}
            </Text>
          </View>
          <IconButton label="关闭" icon="icon/new/icon_grey_close" size={12} onPress={onClose} />
        </View>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.tasks}>
          {list.length === 0 && <Text style={styles.none}>当前暂无任务</Text>}
          {list.map((task, index) => (
            <TaskItemCard key={task.id ?? `group ${index}`} task={task} onPress={() => press(task)} />
          ))}
        </ScrollView>
        <Button type="primary" radius={false} onPress={onConfirm}>
          确定
        </Button>
      </View>
    </BottomMask>
  );
});

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end' },
  sheet: { paddingBottom: bottomHeight, backgroundColor: colors.white },
  header: { height: 74, flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  titles: { gap: 6 },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  count: { fontSize: 14, color: '#F24724' },
  scroll: { height: 380 },
  tasks: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  none: { marginTop: 40, fontSize: 14, textAlign: 'center', color: colors.hint },
});
