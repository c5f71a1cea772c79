import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { customerOf, visitList } from './visitList';

interface Params {
  kp_id: Id;
  /** The salesperson whose customer a manager looks at. */
  position_id?: Id;
}

/** What was written down of the visits to a customer to be won. */
export default class VisitsPage extends PageBase<Params> {
  private readonly visits = visitList(customerOf(this.params), false);

  override componentDidMount() {
    if (this.checkParams(['kp_id'])) this.visits.refresh();
  }

  override render() {
    return (
      <SalesPage title="拜访记录">
        <SalesList
          list={this.visits}
          emptyText="暂无数据"
          ItemSeparatorComponent={null}
          renderItem={({ item: { c_t, visit_content } }) => (
            <View style={styles.row}>
              <Text style={styles.time}>{c_t}</Text>
              <Text style={styles.text}>{visit_content}</Text>
            </View>
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    gap: 6,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  time: { fontSize: 12, color: colors.grey },
  text: { fontSize: 14, lineHeight: 20, color: colors.ink },
});
