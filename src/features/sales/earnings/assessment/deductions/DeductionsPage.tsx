import { StyleSheet, Text, View } from 'react-native';
import { MonthPill } from '#/features/sales/blocks/MonthPill';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Tabs } from '#/ui/sales/Tabs';
import { assessmentOperations } from '../operations';
import type { Deduction, Deductions } from '../records';

const { getDeductionTab, getCalender, getDeductionDetail } = callsOf(assessmentOperations);

interface Choice {
  date: string;
  action: string;
}

/** What a month's missed targets have cost, by category. */
export default class DeductionsPage extends PageBase {
  private readonly categories = new Answer(() => getDeductionTab());
  private readonly months = new Answer(() => getCalender());
  private readonly list = new PagedList<Deduction, Choice | undefined, Deductions>({
    end: 'first answer',
    load: async (_, chosen) => {
      const choice = chosen ?? (await this.firstChoice());
      const sum = await getDeductionDetail(choice);
      return { rows: sum.list, choice, rest: sum };
    },
  });

  override componentDidMount() {
    this.keepFresh(this.categories, this.months);
    this.list.refresh();
  }

  /** Without categories or months, the service still has something to tell. */
  private async firstChoice() {
    const [[first] = [], months = []] = await Promise.all([
      this.categories.known().catch(reportFault),
      this.months.known().catch(reportFault),
    ]);
    return { date: months.at(-1) ?? '', action: first?.action || 'all' };
  }

  private show(change: Partial<Choice>) {
    const { choice } = this.list;
    if (choice) this.list.show({ ...choice, ...change });
  }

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
    const { choice, rest: sum } = this.list;
    const { value: categories = [] } = this.categories;
    return (
      <SalesPage title="扣款统计" style={styles.bar}>
        {categories.length > 0 && (
          <Tabs
            tabs={categories}
            activeTab={Math.max(
              0,
              categories.findIndex(({ action }) => action === choice?.action),
            )}
            visibleTabsCount={4}
            onChange={(_, index) => this.show({ action: categories[index].action || 'all' })}
          />
        )}
        <View style={styles.sum}>
          <MonthPill
            months={this.months.value ?? []}
            month={choice?.date ?? ''}
            onChoose={date => this.show({ date })}
          />
          <Text style={[styles.text, styles.count]}>{`扣款 共 ${sum?.total ?? '-'} 笔`}</Text>
          <Text style={styles.text}>
            ￥<Text style={styles.money}>{sum?.deduction_num ?? '-'}</Text>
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
