import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { DropDownList } from '#/ui/common/menus/DropDownList';
import { colors } from '#/ui/common/theme/colors';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { StoreDataCard } from '../../visits/shared/merchantCard/StoreDataCard';
import { MerchantCount } from './MerchantCount';
import { distributionOperations } from './operations';
import type { TaskCompany } from './records';

const { getBdTaskCompanyList } = callsOf(distributionOperations);

const tabs = [
  { name: '全部', task_status: 0 },
  { name: '已完成', task_status: 3 },
  { name: '未完成', task_status: 2 },
];

/** Whose merchants show: with 1 the salesperson's own, with 0 nobody's. */
const pools = [
  { label: '全部商户', key: '' },
  { label: '私海商户', key: 1 },
  { label: '公海商户', key: 0 },
];

interface Choice {
  task_status: number;
  pool: string | number;
}

interface Params {
  positionId?: Id;
  title?: string;
}

/** The merchants with whom one salesperson has tasks to do. */
export default class SalespersonTasksPage extends PageBase<Params, { isPoolOpen: boolean }> {
  override state = { isPoolOpen: false };

  private readonly list = new PagedList<TaskCompany, Choice, number>({
    choice: { task_status: 0, pool: '' },
    pageSize: 5,
    end: 'empty page',
    load: async ({ pageNum, pageSize }, { task_status, pool }) => {
      const {
        company_list: rows,
        total,
        count = 0,
      } = await getBdTaskCompanyList({
        bd_position_id: this.getParam('positionId') || undefined,
        task_status,
        page: pageNum,
        page_size: pageSize,
        is_service_object_pirvate: pool === '' ? undefined : pool,
      });
      return { rows, rest: total ?? count };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly choose = (change: Partial<Choice>) => this.list.show({ ...this.list.choice, ...change });

  override render() {
    const { isPoolOpen } = this.state;
    const { pool } = this.list.choice;
    return (
      <SalesPage
        title={
          <View>
            <Text numberOfLines={1} style={styles.title}>
              {this.getParam('title')}
            </Text>
            <Text style={styles.subtitle}>Brannock任务</Text>
          </View>
        }
      >
        <View style={styles.bar}>
          <SegmentedButtons
            type="slider"
            autoWidth
            height={44}
            buttons={tabs}
            onPress={({ task_status }) => this.choose({ task_status })}
          />
          <DropDownList
            data={pools}
            value={pool}
            style={styles.pool}
            onItemPress={({ key }) => this.choose({ pool: key })}
            onShow={() => this.setState({ isPoolOpen: true })}
            onClose={() => this.setState({ isPoolOpen: false })}
          >
            <Text style={styles.poolName}>{pools.find(({ key }) => key === pool)?.label}</Text>
            <StaticIcon icon={`icon/iOS-arrow/arrow_${isPoolOpen ? 'up' : 'down'}_black_large`} size={8} />
          </DropDownList>
        </View>
        <MerchantCount total={this.list.rest} />
        <SalesList
          list={this.list}
          emptyText="当前列表无数据"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <StoreDataCard info={item} style={{ marginTop: 12 }} />}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  subtitle: { fontSize: 10, textAlign: 'center', color: colors.grey },
  bar: { backgroundColor: colors.white },
  pool: {
    alignSelf: 'flex-start',
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginVertical: 10,
    marginLeft: 16,
    paddingHorizontal: 8,
    borderRadius: 2,
    backgroundColor: colors.ground,
  },
  poolName: { fontSize: 12, color: colors.ink },
});
