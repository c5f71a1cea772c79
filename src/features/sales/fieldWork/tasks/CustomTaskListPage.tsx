import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { toggled } from '#/platform/choice';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { taskOperations } from './operations';
import { merchantTasks } from './shared/MerchantTasks';
import type { TaskRecord } from './shared/records';
import { taskNote } from './shared/taskTexts';
import { type GroupParams, groupQuery } from './taskGroups/groupQuery';

const { allTaskList, updatePromTaskStatus } = callsOf(taskOperations);

const isDone = ({ status }: TaskRecord) => Number(status) === 1;

interface State {
  /** The ids of the ticked tasks, in the order of the ticks. */
  ticked: Id[];
}

/** Tasks in free words, which the salesperson marks as done. */
export default class CustomTaskListPage extends PageBase<GroupParams, State> {
  override state: State = { ticked: [] };

  private readonly query = groupQuery(this);
  private readonly list = new PagedList<TaskRecord>({
    end: 'first answer',
    load: async () => this.query && (await allTaskList(this.query)).row,
  });

  override componentDidMount() {
    if (this.query) this.list.refresh();
  }

  /** A post whose answer got lost may have done some of them. */
  private get openTicked() {
    const isOpen = (id: Id) => this.list.rows.some(task => task.id === id && !isDone(task));
    return this.state.ticked.filter(isOpen);
  }

  private readonly tick = (id: Id) => this.setState(({ ticked }) => ({ ticked: toggled(ticked, id) }));

  private readonly submit = submitOnce(async () => {
    if (!this.query) return;
    const { company_id } = this.query;
    await updatePromTaskStatus({ company_id, task_ids: this.openTicked });
    nativeBridge.showToast('已完成', 'success');
    this.setState({ ticked: [] });
    this.list.reload();
    merchantTasks.opened(company_id)?.reGetTask();
  });

  private readonly renderTask = (task: TaskRecord) => {
    const { id = '', object_type_name, task_detail } = task;
    const isTicked = this.state.ticked.includes(id);
    const icon = isDone(task) ? 'icon/completed' : isTicked ? 'icon/dot_sel' : 'icon/unselect_company';
    return (
      <TouchableOpacity
        role="checkbox"
        aria-checked={isDone(task) || isTicked}
        disabled={isDone(task)}
        style={styles.task}
        onPress={() => this.tick(id)}
      >
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.title}>
            {object_type_name}
          </Text>
          <StaticIcon icon={icon} size={24} />
        </View>
        <Text style={styles.detail}>
          {typeof task_detail === 'string' ? task_detail : taskNote(task).detail}
        </Text>
      </TouchableOpacity>
    );
  };

  override render() {
    return (
      <SalesPage safe title="定制任务">
        <View style={{ height: 15 }} />
        <SalesList
          list={this.list}
          ItemSeparatorComponent={null}
          renderItem={({ item }) => this.renderTask(item)}
        />
        <View style={styles.footer}>
          <Button type="primary" disabled={this.openTicked.length === 0} onPress={this.submit}>
            提交
          </Button>
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  task: { gap: 8, marginBottom: 6, padding: 10, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  detail: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  footer: { padding: 16 },
});
