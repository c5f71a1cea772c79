/*
 * Shows the coupon budget for this month or the last one: what was granted and what is left on
 * top, and below that the amounts, numbers and rates. One Answer, keyed by month, feeds both
 * cards; choosing a month calls its show, and the rendering follows its choice and value. The
 * formatters turn missing figures into a dash, so the top card can stand before an answer is
 * there.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { SwitchTabs } from '#/features/sales/blocks/SwitchTabs';
import { handleFloat } from '#/platform/numbers';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { colors } from '#/ui/common/theme/colors';
import { couponOperations } from './operations';
import type { CouponBudget } from './records';

const { getLeaderCalculate } = callsOf(couponOperations);

const UNKNOWN = '-';
/**
 * Only undefined becomes the dash, here and in the two formatters below; a zero is still shown as
 * a figure.
 */
const money = (amount: unknown) => (amount === undefined ? UNKNOWN : `¥${handleFloat(amount)}`);
const rate = (percent: unknown) => (percent === undefined ? UNKNOWN : `${handleFloat(percent)}%`);
const count = (number: unknown) => (number === undefined ? UNKNOWN : `${number}张`);

/**
 * Each row gives the amount of money first and the number of coupons second; the rates keep that
 * order, as the columns have no headings of their own.
 */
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

/** What a manager's people have spent on coupons, in this month and the last one. */
export default class BudgetPage extends PageBase {
  /**
   * Fixed when the page is constructed, so a page left open over the turn of a month keeps its
   * pair. From the 31st, dayjs steps back to the last day of a shorter month, so no month is
   * skipped.
   */
  private readonly months = [dayjs(), dayjs().subtract(1, 'month')].map(month => ({
    key: month.format('YYYYMM'),
    title: month.format('M月'),
  }));
  /** By months, as "YYYYMM". */
  private readonly budget = new Answer((date: string) => getLeaderCalculate({ date }));

  override componentDidMount() {
    this.budget.show(this.months[0].key);
  }

  override render() {
    // The choice is undefined until show has been called, hence the fallback for the first render.
    // The key is cut by position: "202403" reads 2024年03月, while its tab says 3月.
    const { choice: month = this.months[0].key, value: budget } = this.budget;
    return (
      <DarkPage title="优惠券">
        <View style={styles.card}>
          <View style={styles.row}>
            <Text style={styles.month}>{`${month.slice(0, 4)}年${month.slice(4)}月`}</Text>
            <SwitchTabs tabs={this.months} activeKey={month} onClick={this.budget.show} />
          </View>
          <View style={styles.row}>
            <FigureTile style={styles.half} name="预算" value={money(budget?.tmonth_full_price)} />
            <FigureTile style={styles.half} name="剩余" value={money(budget?.tmonth_sub_price)} />
          </View>
        </View>
        <View style={styles.card}>
          <AnswerView answer={this.budget}>
            {known =>
              rowsOf(known).map(({ name, figures }) => (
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
              ))
            }
          </AnswerView>
        </View>
      </DarkPage>
    );
  }
}

/**
 * The tiles and the figures both have flex 1, so each row splits into two equal columns.
 */
const styles = StyleSheet.create({
  card: { gap: 20, margin: 16, marginBottom: 0, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  half: { flex: 1, alignItems: 'flex-start' },
  line: { gap: 8 },
  name: { fontSize: 12, color: colors.grey },
  figure: { flex: 1, fontSize: 18, fontWeight: 'bold', color: colors.ink },
});
