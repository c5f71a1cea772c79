/*
 * Draws the expected total with its period, the time of its last update and a tile for each way to
 * earn. All data comes in through the income record, and the card keeps no state. Presses on the
 * period and the update line go to the owner, while a share finds its own way by the jump that
 * came with it.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import { isEmpty } from '#/platform/functions';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { FittingText } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import type { IncomeInfo, IncomeShare } from '../records';
import { UpdateLine } from './UpdateLine';

/**
 * A share without a jump, or with an empty jump content, is a plain tile: no arrow, no blue figure
 * and no press.
 */
function Share({ share: { model_income, model_name = '', model_jump } }: { share: IncomeShare }) {
  // Called for each share, even one that leads nowhere, because a hook must not depend on a
  // condition.
  const { jumpTo } = usePageMoves();
  const leads = model_jump && !isEmpty(model_jump.jump_content);
  return (
    <FigureTile
      value={model_income}
      name={`${model_name}(元)`}
      beside={leads && <CommonIcon name="ic_arrow_right" size={12} color={colors.blue} />}
      onPress={leads ? () => jumpTo(model_jump) : undefined}
      style={styles.share}
      valueStyle={leads && styles.leading}
    />
  );
}

interface Props {
  income: IncomeInfo;
  /**
   * Reached only when the income record allows a look at the history, as the button is disabled
   * otherwise.
   */
  openHistory: () => void;
  /** The salesperson wants to know when the figures are reckoned. */
  onAskTime: () => void;
}

/** The expected income, in all and by the ways to earn. */
export function TotalIncomeCard({ income, openHistory, onAskTime }: Props) {
  // An empty record, as before the first answer, gives a dash for the total and the time, a blank
  // period and no row of shares.
  const { income_total = '-', date_interval, update_time = '-', update_message, model_list = [] } = income;
  // The flag may be 1 or '1'. With 0 or no flag at all the period stays visible as mere text: the
  // press, the button role and the arrow go together.
  const hasHistory = Number(income.is_show_history) === 1;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.title}>预估总收益(元)</Text>
        <TouchableOpacity
          disabled={!hasHistory}
          accessibilityRole={hasHistory ? 'button' : undefined}
          hitSlop={10}
          style={styles.period}
          onPress={openHistory}
        >
          <Text style={styles.grey}>{date_interval}</Text>
          {hasHistory && <CommonIcon name="ic_arrow_right" size={12} color={colors.grey} />}
        </TouchableOpacity>
      </View>
      <FittingText style={styles.total}>{income_total}</FittingText>
      <UpdateLine text={`最后更新：${update_time}`} message={update_message} onPress={onAskTime} />
      {model_list.length > 0 && (
        <View style={styles.shares}>
          {model_list.map((share, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a share is its place
            <Share key={index} share={share} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, marginHorizontal: 16, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: 14, color: colors.darkGrey },
  period: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
  grey: { flexShrink: 1, fontSize: 12, color: colors.grey },
  total: { fontSize: 24, fontWeight: 'bold', color: colors.ink },
  shares: {
    flexDirection: 'row',
    marginTop: 4,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  share: { flex: 1 },
  leading: { color: colors.blue },
});
