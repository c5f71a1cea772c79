import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { handleFloat } from '#/platform/numbers';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { DarkPage } from '../../blocks/DarkPage';
import { FigureTile } from '../../blocks/FigureTile';
import { SwitchTabs } from '../../blocks/SwitchTabs';
import { couponOperations } from './operations';
import type { CouponBudget } from './records';

const { getLeaderCalculate } = callsOf(couponOperations);

const UNKNOWN = '-';
const money = (amount: unknown) => (amount === undefined ? UNKNOWN : `¥${handleFloat(amount)}`);
const rate = (percent: unknown) => (percent === undefined ? UNKNOWN : `${handleFloat(percent)}%`);
const count = (number: unknown) => (number === undefined ? UNKNOWN : `${number}张`);

const rowsOf = (budget: CouponBudget) => [
  {
    name: '已发出',
    figures: [money(budget.tmonth_send_price), count(budget.tmonth_send_number)],
  },
  {
    name: '使用',
    figures: [money(budget.tmonth_used_price), count(budget.tmonth_used_number)],
  },
  {
    name: '转化率(金额、张数)',
    figures: [rate(budget.tmonth_price_rate), rate(budget.tmonth_number_rate)],
  },
];

interface State {
  /** As "YYYYMM". */
  month: string;
  /** Of that month; nothing until it is here. */
  budget: CouponBudget;
}

/** What a manager's people have spent on coupons, in this month and the last one. */
export default class BudgetPage extends PageBase<object, State> {
  private readonly months = [dayjs(), dayjs().subtract(1, 'month')].map(month => ({
    key: month.format('YYYYMM'),
    title: month.format('M月'),
  }));
  override state: State = { month: this.months[0].key, budget: {} };

  override componentDidMount() {
    this.load(this.state.month);
  }

  /** Also loads the shown month anew. */
  private readonly load = (month: string) => {
    this.setState(shown => ({ month, budget: shown.month === month ? shown.budget : {} }));
    getLeaderCalculate({ date: month })
      .then(budget => this.setState(shown => (shown.month === month ? { ...shown, budget } : null)))
      .catch(reportFault);
  };

  override render() {
    const { month, budget } = this.state;
    return (
      <DarkPage title="优惠券">
        <View style={styles.card}>
          <View style={styles.row}>
            <Text style={styles.month}>{`${month.slice(0, 4)}年${month.slice(4)}月`}</Text>
            <SwitchTabs tabs={this.months} activeKey={month} onClick={this.load} />
          </View>
          <View style={styles.row}>
            <FigureTile style={styles.half} name="预算" value={money(budget.tmonth_full_price)} />
            <FigureTile style={styles.half} name="剩余" value={money(budget.tmonth_sub_price)} />
          </View>
        </View>
        <View style={styles.card}>
          {rowsOf(budget).map(({ name, figures }) => (
            <View key={name} style={styles.line}>
              <Text style={styles.name}>{name}</Text>
              <View style={styles.row}>
                {figures.map((figure, index) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: a figure is its place
                  <Text key={index} style={styles.figure}>
                    {figure}
                  </Text>
                ))}
              </View>
            </View>
          ))}
        </View>
      </DarkPage>
    );
  }
}

const styles = StyleSheet.create({
  card: { gap: 20, margin: 16, marginBottom: 0, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  half: { flex: 1, alignItems: 'flex-start' },
  line: { gap: 8 },
  name: { fontSize: 12, color: colors.grey },
  figure: { flex: 1, fontSize: 18, fontWeight: 'bold', color: colors.ink },
});
