import { StyleSheet, Text } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { TextInput } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { taskOperations } from '../operations';

const { taskUpdate } = callsOf(taskOperations);

interface Params {
  taskId: Id;
}

interface State {
  note: string;
}

/** Completes a VIP merchant's task with a few words about it. */
export default class VipHandlePage extends PageBase<Params, State> {
  override state: State = { note: '' };

  private readonly taskId = this.getParam('taskId');

  override componentDidMount() {
    this.checkParams(['taskId']);
    this.keepState(`VIP task ${this.taskId}`, 'note');
  }

  private readonly submit = async () => {
    const { note } = this.state;
    if (note.trim() === '') {
      nativeBridge.alert({ msg: '任务达成描述不能为空' });
      return;
    }
    await taskUpdate({ id: this.taskId, status: 1, feed_back: note });
    this.finishPage();
  };

  override render() {
    const { note } = this.state;
    return (
      <FormCardPage hasInput={note.trim() !== ''} onSubmit={this.submit}>
        <Text style={styles.heading}>提交任务达成描述</Text>
        <TextInput
          multiline
          value={note}
          maxLength={400}
          placeholder="任务达成描述"
          onChangeText={text => this.setState({ note: text })}
          style={styles.input}
        />
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  heading: { paddingVertical: 12, paddingRight: 40, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  input: {
    height: 160,
    padding: 12,
    borderRadius: 4,
    fontSize: 14,
    color: colors.ink,
    backgroundColor: colors.ground,
  },
});
