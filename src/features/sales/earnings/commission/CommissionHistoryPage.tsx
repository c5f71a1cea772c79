/*
 * Lists the commission of up to three months, newest first, from amounts that come as page
 * parameters; nothing is loaded here. The name of each month is counted back from yesterday's date
 * by the place of its parameter.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { isEmpty } from '#/platform/functions';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';

/** The parameters with the amounts, from the latest month back. */
const months = ['thisMonthSalary', 'lastMonthSalery', 'beforeLastMonthSalery'] as const;

/**
 * The keys are spelled as CommissionPage passes them. A key renamed on one side only would make
 * its month disappear.
 */
type Params = { [Month in (typeof months)[number]]?: string | number };

/** What the commission page knows of the last three months. */
export default class CommissionHistoryPage extends PageBase<Params> {
  // Yesterday is the last day that has been reckoned up.
  private readonly latest = dayjs().subtract(1, 'day');

  override render() {
    return (
      <SalesPage title="佣金历史">
        <PageScroll>
          {months.map((name, back) => {
            // A month without an amount is left out, and the others keep their names. Opened on 1
            // March, the page starts from February, and the parameter at place 2 belongs to
            // December.
            const amount = this.params?.[name];
            return isEmpty(amount) ? null : (
              <View key={name}>
                <Text style={styles.month}>{this.latest.subtract(back, 'month').format('YYYY年M月')}</Text>
                <RecordRow name="佣金金额" amount={amount} showLine={false} />
              </View>
            );
          })}
          <Text style={styles.note}>仅展示近3个月的记录</Text>
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  month: { padding: 16, paddingBottom: 8, fontSize: 14, color: colors.darkGrey },
  note: { paddingVertical: 24, fontSize: 12, textAlign: 'center', color: colors.grey },
});
