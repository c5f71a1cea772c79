import { StyleSheet, View } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import { TabStrip } from '#/features/sales/blocks/TabStrip';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { taskOperations } from '../operations';
import type { VipTask } from '../records';
import { VipTaskCard } from './VipTaskCard';

const { taskFetch } = callsOf(taskOperations);

/** By the status of their tasks. */
const tabs = [
  { key: '0', title: '待完成' },
  { key: '1', title: '已完成' },
];

const VIP_TASKS = 2;

interface Params {
  saleId?: Id;
}

/** What somebody wants done with VIP merchants. Managers look at the tasks of a salesperson. */
export default class VipTaskPage extends PageBase<Params> {
  private readonly saleId = this.getParam('saleId') || undefined;
  private readonly list = new PagedList<VipTask, string>({
    idOf: ({ id }) => id,
    choice: tabs[0].key,
    end: 'first answer',
    load: async (_, status) => {
      const mock_bd_id = sessionInfo.app.isManager ? this.saleId : undefined;
      return (await taskFetch({ object_type: VIP_TASKS, status: Number(status), mock_bd_id })).row;
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DarkPage title="VIP商户任务">
        <View style={styles.tabs}>
          <TabStrip tabs={tabs} activeTab={this.list.choice} updateTab={this.list.show} />
        </View>
        <SalesList
          list={this.list}
          emptyText="暂无数据"
          loadAllText="没有更多数据了"
          renderItem={({ item }) => {
            const isOpen = Number(item.status) !== 1 && !sessionInfo.app.isManager;
            const open = () => this.goPage('VipHandle', { taskId: item.id });
            return <VipTaskCard task={item} onPress={isOpen ? open : undefined} />;
          }}
        />
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({
  tabs: {
    height: 44,
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
});
