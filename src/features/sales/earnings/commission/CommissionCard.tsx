/*
 * Draws the head of the commission page: a rolling notice if there is one, and below it the card
 * with the current amount and the period it covers. It keeps no state; the page hands in the
 * commission, the notice and what a press on the period does. The period is a button only where
 * the service says that there is a history.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { RunningLamp } from '#/ui/common/RunningLamp';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Commission } from './records';

interface Props {
  /**
   * May hold little more than a document status before the service has answered, so the fields
   * read here can be missing.
   */
  commission: Commission;
  /** Rolls by above the card. */
  notice: string;
  openHistory: () => void;
}

/** What the salesperson has earned so far. */
export function CommissionCard({ commission, notice, openHistory }: Props) {
  // '1' and 1 both count. A missing flag gives NaN, so the period stays plain text without an
  // arrow, can't be pressed and has no button role.
  const hasHistory = Number(commission.show_history) === 1;
  // A missing or empty amount is drawn as a dash, so the card keeps its shape while the commission
  // loads.
  return (
    <View style={styles.head}>
      {!isEmpty(notice) && (
        <RunningLamp
          horizontal
          data={[notice]}
          speed={50}
          style={styles.notice}
          textStyle={styles.noticeText}
        />
      )}
      <View style={styles.card}>
        <View style={styles.row}>
          <StaticIcon icon="icon/new/icon_money_red" size={18} />
          <Text style={styles.title}>我的佣金</Text>
          <TouchableOpacity
            disabled={!hasHistory}
            accessibilityRole={hasHistory ? 'button' : undefined}
            hitSlop={12}
            style={styles.period}
            onPress={openHistory}
          >
            <Text style={styles.grey}>{commission.this_interval_desc}</Text>
            {hasHistory && <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />}
          </TouchableOpacity>
        </View>
        <View style={styles.amount}>
          <Text style={styles.number}>{commission.this_month_number || '-'}</Text>
          <Text style={styles.grey}>当前佣金(元)</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The period takes the rest of the row and puts its content at the right end; its text may shrink,
 * which keeps the arrow in view. The notice has no ground of its own and shows what lies behind
 * it.
 */
const styles = StyleSheet.create({
  head: { gap: 8, marginBottom: 12 },
  notice: { height: 32, marginHorizontal: 16, backgroundColor: 'transparent' },
  noticeText: { fontSize: 12, color: colors.white },
  card: { marginHorizontal: 16, paddingHorizontal: 12, borderRadius: 4, backgroundColor: colors.white },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  period: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  grey: { flexShrink: 1, fontSize: 12, textAlign: 'right', color: colors.grey },
  amount: { alignItems: 'center', gap: 6, paddingVertical: 20 },
  number: { fontSize: 32, fontWeight: 'bold', color: colors.ink },
});
