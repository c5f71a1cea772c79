import { StyleSheet, Text, View } from 'react-native';
import { MonthPill } from '#/features/sales/blocks/MonthPill';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Tabs } from '#/ui/sales/Tabs';
import { assessmentOperations } from '../operations';
import type { Deduction, DeductionCategory, Deductions } from '../records';

const { getDeductionTab, getCalender, getDeductionDetail } = callsOf(assessmentOperations);

interface State {
  categories: DeductionCategory[];
  /** The chosen category's place. */
  active: number;
  months: string[];
  month: string;
  sum: Deductions;
}

/** What a month's missed targets have cost, by category. */
export default class DeductionsPage extends PageBase<object, State> {
  override state: State = { categories: [], active: 0, months: [], month: '', sum: {} };

  private readonly list = new PagedList<Deduction, { date: string; action: string }>({
    end: 'first answer',
    load: async (_, choice) => {
      const sum = await getDeductionDetail(choice);
      return { rows: sum.list, apply: () => this.setState({ sum }) };
    },
  });

  override componentDidMount() {
    // Without categories or months, the service still has something to tell.
    Promise.all([getDeductionTab().catch(reportFault), getCalender().catch(reportFault)]).then(
      ([categories = [], months = []]) =>
        this.setState({ categories, months, month: months.at(-1) ?? '' }, this.load),
    );
  }

  private readonly load = () => {
    const { categories, active, month } = this.state;
    this.list.show({ date: month, action: categories[active]?.action || 'all' });
  };

  private renderRow = ({ item }: { item: Deduction }) => {
    const { tital, date, num, deduction_type, quota_type } = item;
    const open = () => this.goPage('ViewCutPaymentDetail', { deduction_type, quota_type, date });
    return (
      <RecordRow
        name={tital}
        note={date}
        amount={num}
        under={
          Number(deduction_type) === 0 ? undefined : (
            <Text accessibilityRole="button" style={styles.link} onPress={open}>
              查看扣款明细
            </Text>
          )
        }
      />
    );
  };

  override render() {
    const { categories, active, months, month, sum } = this.state;
    return (
      <SalesPage title="扣款统计" style={styles.bar}>
        {categories.length > 0 && (
          <Tabs
            tabs={categories}
            activeTab={active}
            visibleTabsCount={4}
            onChange={(_, index) => this.setState({ active: index }, this.load)}
          />
        )}
        <View style={styles.sum}>
          <MonthPill
            months={months}
            month={month}
            onChoose={chosen => this.setState({ month: chosen }, this.load)}
          />
          <Text style={[styles.text, styles.count]}>{`扣款 共 ${sum.total ?? 0} 笔`}</Text>
          <Text style={styles.text}>
            ￥<Text style={styles.money}>{sum.deduction_num ?? 0}</Text>
          </Text>
        </View>
        <SalesList
          list={this.list}
          emptyText="暂无扣款记录"
          ItemSeparatorComponent={null}
          renderItem={this.renderRow}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  bar: { borderBottomWidth: 0, backgroundColor: colors.white },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  text: { fontSize: 12, color: colors.ink },
  count: { flex: 1 },
  money: { fontSize: 20, fontWeight: 'bold' },
  link: { fontSize: 12, color: colors.blue },
});
