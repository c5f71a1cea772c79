import { StyleSheet, Text, View } from 'react-native';
import { PageScroll } from '#/shell/common/PageScroll';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { withLeftBar } from '#/ui/common/wheels/withLeftBar';
import { List } from '#/ui/sales/List';
import { FiguresPage, type FiguresParams } from './FiguresPage';
import type { Reminder } from './operations';

const MarkedRow = withLeftBar(List.Item);

const rules = [
  '1、商户流失：私海有效商户数的昨日环比与7日前环比同时小于0',
  '2、商户粘性降低：日活的昨日环比与7日前环比同时小于0',
  '3、竞品威胁：客单价的昨日环比和7日前环比同时小于0',
];

interface Params extends FiguresParams {
  tipList?: readonly Reminder[];
}

/** What needs attention, as the compass has found it. */
export default class ReminderPage extends FiguresPage<Params> {
  private readonly reminders: readonly Reminder[] = this.params?.tipList ?? [];

  override render() {
    return (
      <SalesPage title="异常提醒" onBack={() => this.leaveWith(salesClickIds.ViewExcReminder.back)}>
        <PageScroll>
          <View style={styles.list}>
            {this.reminders.map(({ tips, reason }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
              <MarkedRow key={index} barColor="important" autoHeight={[12, 12]}>
                <View style={styles.reminder}>
                  <Text style={styles.tips}>{tips}</Text>
                  <Text style={styles.reason}>{reason}</Text>
                </View>
              </MarkedRow>
            ))}
          </View>
          <View style={styles.rules}>
            {rules.map(rule => (
              <Text key={rule} style={styles.rule}>
                {rule}
              </Text>
            ))}
          </View>
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  reminder: { minHeight: 76, justifyContent: 'center', gap: 6 },
  tips: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  reason: { fontSize: 14, color: colors.darkGrey },
  rules: { gap: 4, padding: 16, backgroundColor: colors.white },
  rule: { fontSize: 12, color: colors.grey },
});
