import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { teamDeliveryOperations } from '#/shell/driver/operations';
import { PageBase } from '#/shell/driver/PageBase';
import type { TaskbillMerchant } from '#/shell/driver/teamDelivery';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { Tabs } from '#/ui/common/tabs/Tabs';

const { getCustomerInfoByTaskbillNo } = callsOf(teamDeliveryOperations);

const OPEN = 0;
const DONE = 1;

interface Params {
  taskbillNo?: Id;
  driverName?: string;
  noCompleteNum?: number;
  completeNum?: number;
}

/** The merchants of one task bill: those whom the driver still has to reach, and the others. */
export default class TaskbillMerchantsPage extends PageBase<Params, { tabIndex: number }> {
  override state = { tabIndex: OPEN };

  private readonly list = new PagedList<TaskbillMerchant, number>({
    end: 'first answer',
    load: (_, tabIndex) =>
      getCustomerInfoByTaskbillNo({
        taskbillNo: this.getParam('taskbillNo'),
        status: tabIndex === DONE ? 2 : 1,
      }),
  });

  override componentDidMount() {
    this.list.show(this.state.tabIndex);
  }

  private readonly choose = (_: string, tabIndex: number) => {
    this.setState({ tabIndex });
    this.list.show(tabIndex);
  };

  override render() {
    const { driverName, noCompleteNum = 0, completeNum = 0 } = this.params ?? {};
    return (
      <DriverPage title={driverName}>
        <Tabs
          tabs={[`未完成(${noCompleteNum})`, `已完成(${completeNum})`]}
          activeTab={this.state.tabIndex}
          underlineWidth={40}
          onChange={this.choose}
        />
        <DriverList
          list={this.list}
          contentContainerStyle={styles.rows}
          renderItem={({ item: { customerName, address } }) => (
            <View style={styles.row}>
              <Text style={styles.name}>{customerName}</Text>
              <Text style={styles.address} numberOfLines={2}>
                {address}
              </Text>
            </View>
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  rows: { paddingTop: 8 },
  row: { padding: 12, backgroundColor: '$container_bg_color' },
  name: { fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  address: { marginTop: 4, fontSize: '$font_size_sm', color: '$text_color_secondary' },
});
