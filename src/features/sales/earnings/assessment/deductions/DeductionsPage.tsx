import { MonthRecords } from '#/features/sales/blocks/MonthRecords';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { assessmentOperations } from '../operations';
import type { Deduction, DeductionCategory, Deductions } from '../records';

const { getDeductionTab, getCalender, getDeductionDetail } = callsOf(assessmentOperations);

const actionOf = (category?: DeductionCategory) => category?.action || 'all';

interface Choice {
  date?: string;
  action?: string;
}

/** What a month's missed targets have cost, by category. */
export default class DeductionsPage extends PageBase {
  private readonly categories = new Answer(() => getDeductionTab());
  private readonly months = new Answer(() => getCalender());
  /** Begins with the first category and the latest month. Without them, the service still has something to tell. */
  private readonly list = new PagedList<Deduction, Choice | undefined, Deductions>({
    end: 'first answer',
    load: async (_, chosen) => {
      const [[first] = [], months = []] = await Promise.all([
        this.categories.known().catch(reportFault),
        this.months.known().catch(reportFault),
      ]);
      const date = chosen?.date || months.at(-1) || '';
      const action = chosen?.action || actionOf(first);
      const sum = await getDeductionDetail({ date, action });
      return { rows: sum.list, choice: { date, action }, rest: sum };
    },
  });

  override componentDidMount() {
    this.keepFresh(this.categories, this.months);
    this.list.refresh();
  }

  private show(change: Choice) {
    this.list.show({ ...this.list.choice, ...change });
  }

  private renderRow = ({ item }: { item: Deduction }) => {
    const { tital, date, num, deduction_type, quota_type } = item;
    const open = () => this.goPage('ViewCutPaymentDetail', { deduction_type, quota_type, date });
    return (
      <RecordRow
        name={tital}
        note={date}
        amount={num}
        link={Number(deduction_type) === 0 ? undefined : { text: '查看扣款明细', onPress: open }}
      />
    );
  };

  override render() {
    const { choice, rest: sum } = this.list;
    const { value: categories = [] } = this.categories;
    return (
      <SalesPage title="扣款统计" white>
        <MonthRecords
          list={this.list}
          tabs={categories}
          activeTab={categories.findIndex(category => actionOf(category) === choice?.action)}
          onTab={place => this.show({ action: actionOf(categories[place]) })}
          months={this.months.value ?? []}
          month={choice?.date ?? ''}
          onMonth={date => this.show({ date })}
          count={`扣款 共 ${sum?.total ?? '-'} 笔`}
          totalName="￥"
          total={sum?.deduction_num}
          emptyText="暂无扣款记录"
          renderItem={this.renderRow}
        />
      </SalesPage>
    );
  }
}
