import { type ReactElement, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { SalesList } from '#/shell/sales/SalesList';
import { popupPicker } from '#/ui/common/pickers/Picker';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { taskOperations } from './operations';
import { type ReasonKind, reasonKinds, reasonOptions } from './reasons';
import { merchantTasks } from './shared/MerchantTasks';

const { getPromUserIntent, updatePromTaskStatus } = callsOf(taskOperations);

interface ReasonTask {
  id?: Id;
  /** 0 until a reason was given. */
  status?: Flag;
  /** The reason, in words. */
  pro_sku_selected?: string;
}

interface Props<Task> {
  kind: ReasonKind;
  companyId: Id;
  load: () => Promise<Task[] | undefined>;
  /** Draws a task with its reason; a press on one without a reason opens the choice. */
  renderTask: (task: Task, reason: ReactElement, onPress: (() => void) | undefined) => ReactElement;
}

/** Tasks that are done by choosing a reason. */
export function ReasonTaskList<Task extends ReasonTask>({ kind, companyId, load, renderTask }: Props<Task>) {
  const { intent_type, answer, sent, toAsk, thanks } = reasonKinds[kind];
  const given = useAnswer(getPromUserIntent, { intent_type }, true).value?.[answer];
  const reasons = given ?? reasonKinds[kind].reasons;
  const [list] = useState(() => new PagedList<Task>({ end: 'first answer', load }));
  const [submit] = useState(() =>
    submitOnce(async (task: Task, code: string | undefined) => {
      await updatePromTaskStatus({ company_id: companyId, task_ids: [task.id], [sent]: code });
      nativeBridge.showToast(thanks);
      list.reload();
      merchantTasks.opened(companyId)?.reGetTask();
    }),
  );

  useEffect(() => void list.refresh(), [list]);

  const choose = async (task: Task) => {
    const data = reasonOptions(reasons);
    if (data.length === 0) return;
    const choice = await popupPicker({
      data,
      cols: 1,
      okText: '确定',
      visibleItemCount: 7,
      styles: { dismissText: styles.dismiss },
    });
    if (choice) submit(task, choice[0][0]);
  };
  return (
    <SalesList
      list={list}
      ItemSeparatorComponent={null}
      renderItem={({ item }) => {
        const isOpen = Number(item.status) === 0;
        return renderTask(
          item,
          <View style={[styles.pill, !isOpen && styles.given]}>
            <Text numberOfLines={1} style={[styles.text, !isOpen && styles.givenText]}>
              {isOpen ? toAsk : item.pro_sku_selected}
            </Text>
            <StaticIcon icon="icon/iOS-arrow/arrow_down_grey" size={8} />
          </View>,
          isOpen ? () => choose(item) : undefined,
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: 130,
    height: 26,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.ground,
    borderRadius: 13,
    backgroundColor: colors.ground,
  },
  given: { borderColor: colors.blue, backgroundColor: colors.paleBlue },
  text: { flexShrink: 1, fontSize: 12, fontWeight: 'bold', color: colors.grey },
  givenText: { color: colors.blue },
  dismiss: { color: colors.grey },
});
