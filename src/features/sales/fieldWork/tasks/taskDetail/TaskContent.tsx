import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { FieldTitle } from '#/features/sales/blocks/formRows/FieldTitle';
import { TextInput } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import type { TaskItem, TaskTool } from '../records';
import { askFeedback } from './TaskFeedback';
import { isRequired, type TaskForm } from './TaskForm';
import { TaskPriorityItem } from './TaskPriorityItem';

export const COUPON_TOOL = 'v-ire/ViewCouponSend';
const MAX_LENGTH = 70;

interface Props {
  form: TaskForm;
  openTool: (tool: TaskTool) => void;
}

/** A task, what has to be told about it, and the pages that help to do it. */
export const TaskContent = observer(function TaskContent({ form, openTool }: Props) {
  const { taskData, isInProgress, isDone, selectOptions, textinputOptions, chosenNames } = form;
  const row = (title: string | undefined, value: string | undefined, onPress: () => void) => ({
    title,
    value: value || '未选择',
    valueType: value ? ('primary' as const) : ('cool' as const),
    showArrow: isInProgress,
    showLine: true,
    onPress: isDone ? undefined : onPress,
  });
  const toolState = ({ click_url, tool_value }: TaskTool) =>
    click_url === COUPON_TOOL && form.wereCouponsSent ? '已发放' : tool_value;
  return (
    <View style={styles.content}>
      <TaskPriorityItem data={taskData.task_base_info} />
      {selectOptions.length > 0 && (
        <Item
          {...row('任务反馈', chosenNames[0], async () => {
            const answers = await askFeedback({ items: selectOptions, answers: form.taskForm });
            if (answers) form.updateForm(answers);
          })}
          must
          footer={chosenNames[1]}
        />
      )}
      {textinputOptions.map(item => (
        <TextAnswer key={item.item_name_en} item={item} form={form} />
      ))}
      <View>
        {taskData.task_type_action_tools?.map(tool => (
          <Item key={tool.click_url} {...row(tool.tool_name_cn, toolState(tool), () => openTool(tool))} />
        ))}
      </View>
    </View>
  );
});

const TextAnswer = observer(function TextAnswer({ item, form }: { item: TaskItem; form: TaskForm }) {
  const { item_name_en = '', item_name_cn = '' } = item;
  const answer = form.taskForm[item_name_en];
  const text = typeof answer === 'string' ? answer : '';
  return (
    <View style={styles.text}>
      <FieldTitle text={item_name_cn} must={isRequired(item)} />
      <TextInput
        multiline
        editable={form.isInProgress}
        value={text}
        maxLength={MAX_LENGTH}
        placeholder={form.isInProgress ? `  您可以在这里填写${item_name_cn}` : undefined}
        onChangeText={next => form.updateForm({ [item_name_en]: next })}
        style={styles.input}
      />
      <Text style={styles.count}>{`${text.length}/${MAX_LENGTH}个字`}</Text>
    </View>
  );
});

const styles = StyleSheet.create({
  content: { gap: 12 },
  text: { gap: 8, padding: 16, backgroundColor: colors.white },
  input: { minHeight: 64, padding: 0, fontSize: 14, lineHeight: 20, color: colors.ink },
  count: { alignSelf: 'flex-end', fontSize: 12, color: colors.grey },
});
