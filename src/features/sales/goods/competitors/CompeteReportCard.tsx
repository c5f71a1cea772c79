/*
 * Shows a card with the latest entry about a merchant and the competitor, its reason and up to two
 * buttons. The newest history entry decides the state, the count of goods decides whether there is
 * a list to open, and both together decide which buttons appear. The card loads nothing and leaves
 * navigation to its caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { CompetitorName } from './CompetitorName';
import { isMark, markTitle, reasonText } from './history';
import type { CompeteHistoryRecord } from './records';

interface Props {
  info: CompeteHistoryRecord;
  /**
   * Receives only the name of the page; the caller has to add the merchant.
   */
  jumpPage: (page: 'Reason' | 'CommitGoodsList') => void;
}

/** What was said last about a merchant and the competitor, and what can be done about it. */
export function CompeteReportCard({ info, jumpPage }: Props) {
  // The first entry counts as the newest. A missing or empty history leaves `newest` undefined,
  // and the card then shows no note and no reason.
  const { history_list: [newest] = [], sku_total } = info;
  const isMarked = isMark(newest);
  // A missing total or one that is no number becomes 0, which hides the goods button.
  const count = Number(sku_total) || 0;
  const reason = newest && reasonText(newest);
  // Marked with 3 goods gives only the goods button, unmarked with 0 only the report button, and
  // unmarked with 3 gives both. Marked with 0 leaves out the whole row, so that no empty row adds
  // a gap to the card.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <CompetitorName />
        <Text style={[styles.state, isMarked && styles.marked]}>{isMarked ? '已提报' : '未提报'}</Text>
      </View>
      {newest && (
        <Text style={styles.note}>{`${newest.time ?? ''} ${newest.op_name ?? ''} ${markTitle(newest)}`}</Text>
      )}
      {!isEmpty(reason) && <Text style={styles.reason}>{reason}</Text>}
      {(count > 0 || !isMarked) && (
        <View style={styles.buttons}>
          {count > 0 && (
            <Button
              size="small"
              height={32}
              style={styles.button}
              onPress={() => jumpPage('CommitGoodsList')}
            >
              {`查看${count}种商品`}
            </Button>
          )}
          {!isMarked && (
            <Button type="primary" size="small" width={80} height={32} onPress={() => jumpPage('Reason')}>
              提交竞对
            </Button>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderRadius: 6, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  state: { fontSize: 12, color: colors.grey },
  marked: { fontWeight: 'bold', color: colors.red },
  note: { fontSize: 12, color: colors.grey },
  reason: { fontSize: 14, lineHeight: 20, color: colors.ink },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 4 },
  button: { paddingHorizontal: 12, borderWidth: 1, borderColor: colors.lightGrey },
});
