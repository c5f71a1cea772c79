import { StyleSheet, Text, View } from 'react-native';
import { chosenAfterPress } from '#/platform/choice';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { BottomMask } from '#/ui/common/popups/BottomMask';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Checkbox } from '#/ui/sales/Checkbox';
import { ResetSubmit } from '#/ui/sales/filterPanel/ResetSubmit';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Tab } from '#/ui/sales/Tab';
import { taskOperations } from './operations';
import type { TaskGroupRecord } from './shared/records';
import { ALL_TASK_TYPES } from './shared/taskTypes';
import { TaskGroupRow } from './taskGroups/TaskGroupRow';
import { openTaskGroup } from './taskGroups/taskGroups';

const { getTaskListByGroup } = callsOf(taskOperations);
const clicks = salesClickIds.ViewTaskHistory;

/** Without a status the service answers tasks of both. */
const statuses = [
  { label: '全部', value: undefined, click: clicks.all },
  { label: '已完成', value: '1', click: clicks.completed },
  { label: '未完成', value: '0', click: clicks.uncomplete },
];

const kinds = [
  { label: '不限', types: ALL_TASK_TYPES.filter(type => type !== 105) },
  { label: '满赠', types: [1] },
  { label: 'SKU预警', types: [3] },
  { label: '竞对提报', types: [4] },
  { label: '竞对满赠', types: [5] },
  { label: '定制任务', types: [101] },
  { label: '优惠券', types: [7, 8] },
  { label: '新开审核', types: [13] },
  { label: '信息变更审核', types: [14] },
];
/** "不限" stands alone. */
const ALL = 0;

type Row = { day?: string } | { group: TaskGroupRecord };

interface Params {
  companyId: Id;
}

interface State {
  status?: string;
  /** The chosen kinds, by their places. */
  chosen: number[];
  isFilterOpen: boolean;
}

/** What was to be done with a merchant, day by day. */
export default class TaskHistoryPage extends PageBase<Params, State> {
  override state: State = { chosen: [ALL], isFilterOpen: false };

  private readonly companyId = this.getParam('companyId');
  /** The kinds that the list shows. */
  private shown = this.state.chosen;
  private readonly list = new PagedList<Row, { status?: string; object_type: number[] }>({
    end: 'first answer',
    load: async (_, choice) => {
      const query = { company_id: this.companyId, list_type: 2, ...choice };
      const { taskgroup = [] } = await getTaskListByGroup(query);
      return taskgroup.flatMap(({ date_key, tasks = [] }) => [
        { day: date_key },
        ...tasks.map(task => ({ group: { ...task, list_type: task.list_type ?? 2 } })),
      ]);
    },
  });

  override componentDidMount() {
    this.checkParams(['companyId'], () => this.load(undefined));
  }

  private load(status: string | undefined) {
    const { chosen } = this.state;
    this.shown = chosen;
    this.setState({ status, isFilterOpen: false });
    this.list.show({ status, object_type: chosen.flatMap(place => kinds[place].types) });
  }

  private readonly confirmKinds = () => {
    if (String(this.state.chosen) === String(this.shown)) this.setState({ isFilterOpen: false });
    else this.load(this.state.status);
  };

  private readonly choose = (place: number) =>
    this.setState(({ chosen }) => {
      const next = chosenAfterPress(chosen, place, { isSingle: each => each === ALL });
      return { chosen: next?.length ? next : [ALL] };
    });

  private readonly click = (id: number) => this.clickTrace(id, { comp_id: this.companyId });

  private renderFilter() {
    return (
      <BottomMask onClose={() => this.setState({ chosen: this.shown, isFilterOpen: false })}>
        <View style={styles.panel}>
          <Checkbox
            multiple
            column={3}
            value={this.state.chosen}
            onChange={(_, { value }) => this.choose(value)}
          >
            {kinds.map(({ label }, place) => (
              <Checkbox.Item key={label} label={label} value={place} />
            ))}
          </Checkbox>
        </View>
        <ResetSubmit reset={() => this.setState({ chosen: [ALL] })} submit={this.confirmKinds} />
      </BottomMask>
    );
  }

  override render() {
    return (
      <SalesPage title="历史任务">
        <View style={styles.bar}>
          <Tab
            items={statuses}
            style={styles.tabs}
            onTabClick={({ value, click }) => {
              this.load(value);
              this.click(click);
            }}
          />
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.filter}
            onPress={() => {
              this.setState({ isFilterOpen: true });
              this.click(clicks.filt);
            }}
          >
            <Text style={styles.filterText}>类型</Text>
            <StaticIcon icon="icon/new/icon_filter_blue" size={12} />
          </TouchableOpacity>
        </View>
        <View style={styles.rest}>
          <SalesList
            list={this.list}
            emptyText="暂无您选择的任务信息"
            renderItem={({ item }) =>
              'group' in item ? (
                <TaskGroupRow
                  info={item.group}
                  onPress={() => openTaskGroup(this.goPage, this.companyId, item.group)}
                />
              ) : (
                <Text style={styles.day}>{item.day}</Text>
              )
            }
          />
          {this.state.isFilterOpen && this.renderFilter()}
        </View>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: colors.white },
  tabs: { flex: 3 },
  filter: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  filterText: { fontSize: 14, color: colors.blue },
  rest: { flex: 1 },
  day: { marginTop: 16, marginHorizontal: 16, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  panel: { padding: 16, backgroundColor: colors.white },
});
