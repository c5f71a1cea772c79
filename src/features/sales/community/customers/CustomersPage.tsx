import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { confirm } from '#/ui/common/popups/confirm';
import { SwipeAction } from '#/ui/common/swipeAction/SwipeAction';
import { colors } from '#/ui/common/theme/colors';
import { blueGradient } from '#/ui/common/theme/palette';
import { commonStyles } from '#/ui/sales/commonStyles';
import { IconButton } from '#/ui/sales/IconButton';
import { Tabs } from '#/ui/sales/Tabs';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { CustomerRow } from './CustomerRow';
import { customerOperations } from './operations';
import type { Customer } from './records';

const { getClueLists, closeClue } = callsOf(customerOperations);

const tabs = [
  { label: '全部', status: 0 },
  { label: '跟进中', status: 2 },
  { label: '已转化', status: 1 },
  { label: '作废', status: 3 },
];
const FOLLOWED_UP = 2;

/** The customers that a salesperson tries to win; his manager sees them as well. */
export default class CustomersPage extends PageBase<{ position_id?: Id }> {
  private readonly isManager = sessionInfo.app.isManager;
  /** The salesperson whose customers a manager looks at. */
  private readonly ofSalesperson = this.getParam('position_id');

  private readonly customers = new PagedList<Customer, number>({
    choice: 0,
    from: 'last page',
    idOf: ({ id }) => id,
    load: async ({ pageNum: page }, status) =>
      (
        await getClueLists({
          position_id: sessionInfo.app.position_id,
          page,
          status,
          ...(this.isManager && { mock_position_id: this.ofSalesperson }),
        })
      ).clueLists,
  });

  override componentDidMount() {
    this.customers.refresh();
  }

  private readonly giveUp = submitOnce(async ({ id }: Customer) => {
    if (!(await confirm('是否作废该客户线索？', { title: '' }))) return;
    const message = await closeClue({ kp_id: id });
    if (message && typeof message === 'string') nativeBridge.showToast(message);
    this.customers.reload();
  });

  private get hasButtons() {
    return !this.isManager || !this.ofSalesperson;
  }

  private readonly renderButtons = () => (
    <View style={styles.buttons}>
      <IconButton
        label="搜索"
        icon="icon/icon_search"
        size={20}
        onPress={() => this.goPage('ViewCTSearch')}
      />
      {!this.isManager && (
        <IconButton
          label="新增"
          icon="icon/titlebar_more_white"
          size={20}
          onPress={() => this.goPage('ViewCTAddAndedit')}
        />
      )}
    </View>
  );

  private readonly renderCustomer = ({ item }: { item: Customer }) => {
    const canGiveUp = !this.isManager && Number(item.status_code) === FOLLOWED_UP;
    const row = (
      <CustomerRow
        customer={item}
        footer={
          <View style={styles.footer}>
            <Text style={styles.note}>{`${item.c_t ?? ''}创建`}</Text>
            {this.isManager && !this.ofSalesperson && (
              <Text style={styles.note}>{`销售：${item.bd_name ?? ''}`}</Text>
            )}
          </View>
        }
        onPress={() => this.goPage('ViewCTDetail', { kp_id: item.id, position_id: item.position_id })}
      />
    );
    if (!canGiveUp) return row;
    return (
      <SwipeAction
        actionWidth={64}
        styles={{ rightWrapper: styles.besideRow }}
        right={[
          {
            text: '作废',
            style: styles.giveUp,
            textStyle: styles.white,
            onPress: () => void this.giveUp(item),
          },
        ]}
      >
        {row}
      </SwipeAction>
    );
  };

  override render() {
    return (
      <View style={commonStyles.page}>
        <ImageBackground source={blueGradient}>
          <NavigationBar title="客户线索" RightComponent={this.hasButtons ? this.renderButtons : undefined} />
        </ImageBackground>
        <Tabs
          tabs={tabs}
          activeTab={tabs.findIndex(({ status }) => status === this.customers.choice)}
          visibleTabsCount={tabs.length}
          styles={{ underline: styles.underline, activeTextStyle: styles.activeTab }}
          onChange={(_, place) => this.customers.show(tabs[place].status)}
        />
        <SalesList
          list={this.customers}
          emptyText="暂无数据"
          ItemSeparatorComponent={null}
          renderItem={this.renderCustomer}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 24 },
  underline: { backgroundColor: colors.green },
  activeTab: { color: colors.ink },
  footer: { flexDirection: 'row', justifyContent: 'space-between' },
  note: { fontSize: 12, color: colors.grey },
  besideRow: { bottom: 8 },
  giveUp: { backgroundColor: colors.red },
  white: { fontSize: 14, fontWeight: 'normal', color: colors.white },
});
