import { StyleSheet, Text, View } from 'react-native';
import { lastSeen } from '#/features/sales/blocks/lastSeen';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { assessmentOperations } from '../operations';
import type { Exchanges } from '../records';
import { surplusName } from './askExchange';
import { Exchange } from './Exchange';

const { getExchangeRecord } = callsOf(assessmentOperations);
const seen = lastSeen();

/** The value visits of this month, and for which days they were exchanged. */
export default class ExchangesPage extends PageBase {
  private readonly records = new PagedList<
    NonNullable<Exchanges['record_list']>[number],
    undefined,
    Exchanges
  >({
    end: 'first answer',
    seen,
    load: async () => {
      const month = await getExchangeRecord();
      return { rows: month.record_list, rest: month };
    },
  });
  private readonly exchange = new Exchange(() => this.records.reload());

  override componentDidMount() {
    this.records.refresh();
  }

  private renderMonth() {
    const { surplus_num = '-', value_visit_num = '-', change_num = '-' } = this.records.rest ?? {};
    return (
      <>
        <View style={styles.head}>
          <Text style={styles.surplus}>{surplus_num}</Text>
          <Text style={styles.white}>{surplusName()}</Text>
          <Text accessibilityRole="button" style={styles.button} onPress={this.exchange.open}>
            兑换
          </Text>
        </View>
        <View style={styles.row}>
          <Text style={styles.month}>本月</Text>
          <Text style={styles.counts}>
            获取 <Text style={styles.red}>{value_visit_num}</Text>
            {`  兑换 ${change_num}`}
          </Text>
        </View>
      </>
    );
  }

  override render() {
    return (
      <View style={styles.page}>
        <PageHeader dark title="兑换记录" />
        <SalesList
          list={this.records}
          emptyText="暂无数据"
          ItemSeparatorComponent={null}
          ListHeaderComponent={this.renderMonth()}
          renderItem={({ item: { desc, date, num } }) => (
            <RecordRow
              name={desc}
              note={date}
              amount={num}
              amountColor={Number(num) > 1 ? colors.red : undefined}
            />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  head: { alignItems: 'center', gap: 8, paddingVertical: 24, backgroundColor: colors.night },
  surplus: { minHeight: 48, fontSize: 40, fontWeight: 'bold', color: colors.white },
  white: { fontSize: 12, color: colors.white },
  button: {
    position: 'absolute',
    top: 12,
    right: 16,
    paddingHorizontal: 16,
    borderRadius: 14,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 28,
    color: colors.white,
    backgroundColor: colors.blue,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
  month: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  counts: { fontSize: 12, color: colors.ink },
  red: { color: colors.red },
});
