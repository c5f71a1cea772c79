import { StyleSheet, Text, View } from 'react-native';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { TextInput } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { merchantTasks } from './shared/MerchantTasks';
import { isOpen } from './shared/taskTypes';
import { VisitTaskItem } from './shared/VisitTaskItem';

interface Params {
  companyId: Id;
}

interface State {
  /** What was said about each ticked task, by its id. */
  infos: Record<string, string>;
}

/** Closes tasks of a merchant without a visit. */
export default class CompleteTasksPage extends PageBase<Params, State> {
  override state: State = { infos: {} };

  private readonly tasks = merchantTasks.of(this, this.getParam('companyId'));

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      this.tasks.fetchTaskList();
    });
  }

  /** A post whose answer got lost may have done some of the ticked ones. */
  private get openInfos() {
    const openIds = this.tasks.visibleTaskList.filter(isOpen).map(({ id }) => String(id));
    return Object.fromEntries(Object.entries(this.state.infos).filter(([id]) => openIds.includes(id)));
  }

  private readonly tick = (id: string) =>
    this.setState(({ infos }) => {
      const { [id]: text, ...others } = infos;
      return { infos: text === undefined ? { ...infos, [id]: '' } : others };
    });

  private readonly submit = async () => {
    const infos = this.openInfos;
    const texts = Object.values(infos);
    if (texts.some(text => text.trim() === '')) nativeBridge.alert({ msg: '请填写任务描述信息' });
    else if (texts.length === 0) nativeBridge.alert({ msg: '请选择一个任务' });
    else {
      await this.tasks.completeTasks(infos);
      await nativeBridge.showToast('任务成功完成', 'success');
      this.finishPage();
    }
  };

  private readonly renderTasks = () => {
    const infos = this.openInfos;
    const { visibleTaskList } = this.tasks;
    const count = visibleTaskList.filter(task => !isOpen(task) || String(task.id) in infos).length;
    return (
      <>
        <Text style={[styles.count, count >= visibleTaskList.length && styles.complete]}>
          {count}
          <Text style={styles.total}>{`/${visibleTaskList.length}`}</Text>
        </Text>
        {visibleTaskList.map(task => {
          const id = String(task.id);
          const isTicked = id in infos;
          return (
            <View key={id}>
              <VisitTaskItem
                task={task}
                isTicked={isTicked}
                // The SKU warnings are answered on their own page.
                onTick={task.id === undefined ? undefined : () => this.tick(id)}
              />
              {isTicked && (
                <TextInput
                  autoFocus
                  value={infos[id]}
                  placeholder="请填写任务描述信息"
                  onChangeText={text => this.setState({ infos: { ...infos, [id]: text } })}
                  style={styles.input}
                />
              )}
            </View>
          );
        })}
      </>
    );
  };

  override render() {
    const { tasks } = this.tasks;
    return (
      <FormCardPage
        noCloseBtn
        headContent="今日任务"
        showBtn={tasks.isKnown}
        hasInput={Object.values(this.openInfos).some(text => text.trim() !== '')}
        onSubmit={this.submit}
      >
        <AnswerView answer={tasks}>{this.renderTasks}</AnswerView>
      </FormCardPage>
    );
  }
}

const styles = StyleSheet.create({
  count: { alignSelf: 'flex-end', fontSize: 14, color: '#FA7070' },
  complete: { color: colors.green },
  total: { color: colors.grey },
  input: { height: 40, marginLeft: 30, fontSize: 14, color: colors.ink },
});
