import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { summaryOperations } from '#/features/sales/earnings/assessment/shared/operations';
import { commissionInfoOperations } from '#/features/sales/earnings/commission/shared/operations';
import { incomeInfoOperations } from '#/features/sales/earnings/income/shared/operations';
import { isEmpty } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Header } from '#/ui/sales/dataCards/Header';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { isOn, type MineLayout } from '../records';

const { getDeduction } = callsOf(summaryOperations);
const { getProfitIncomeInfo } = callsOf(incomeInfoOperations);
const { getBdVisualizationDetail } = callsOf(commissionInfoOperations);

interface Entry {
  icon: string;
  title: string;
  value?: Figure;
  onPress: () => void;
}

const Tile = ({ icon, title, value, onPress }: Entry) => (
  <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} style={styles.tile} onPress={onPress}>
    <StaticIcon icon={icon} size={24} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {!isEmpty(value) && (
        <Text numberOfLines={2} style={styles.value}>
          {value}
        </Text>
      )}
    </View>
  </TouchableOpacity>
);

/** How the user is assessed and what he earns, as far as the service lets him see it. */
export function PayCard({ layout }: { layout: MineLayout }) {
  const { goPage, clickTrace } = usePageMoves();
  const { isManager } = sessionInfo.app;
  const isAssessed = isOn(layout.process_manage);
  const hasIncomeCentre = isOn(layout.income_visu);
  const isPaid = hasIncomeCentre || isOn(layout.salary_money_bd);

  const salary = isPaid && !isManager ? 'salary' : undefined;
  const source = hasIncomeCentre ? 'income centre' : salary;

  async function loadPay() {
    if (hasIncomeCentre) return (await getProfitIncomeInfo({ query_type: 'abstract' })).income_total;
    return salary && (await getBdVisualizationDetail()).this_month_salary;
  }
  const paid = useAnswer(async (): Promise<Figure | undefined> => {
    const figure = await loadPay();
    // An answer without one doesn't take away what is there.
    return isEmpty(figure) ? paid.value : figure;
  }, source);
  const pay = paid.value;
  const summary = useAnswer(
    asked => (asked ? getDeduction({ action: 'entrance' }) : undefined),
    isAssessed,
  ).value;

  const assessment = isAssessed && {
    icon: 'icon/score_level',
    title: layout.process_manage?.title || '我的考核',
    value: summary?.deduction_desc,
    onPress: () => goPage('ViewMyExamine'),
  };
  const income = isPaid &&
    !isEmpty(pay) && {
      icon: 'icon/mine_commission',
      title: hasIncomeCentre ? '收益中心' : '我的佣金',
      value: pay,
      onPress() {
        if (hasIncomeCentre) clickTrace(salesClickIds.Mine.profitEntry);
        goPage(hasIncomeCentre ? 'ViewProfit' : 'ViewCommissionNewDetail');
      },
    };

  const only = isAssessed ? (isManager || !isPaid) && assessment : income;
  if (only) {
    const { value, ...row } = only;
    return <Header {...row} extra={value} showArrow wrapStyle={styles.space} />;
  }
  if (!assessment && !income) return null;
  return (
    <View style={styles.band}>
      {assessment && <Tile {...assessment} />}
      {income && <Tile {...income} />}
    </View>
  );
}

const styles = StyleSheet.create({
  space: { marginTop: 12 },
  band: { marginTop: 12, flexDirection: 'row', borderRadius: 4, backgroundColor: colors.white },
  tile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  value: { fontSize: 12, color: colors.grey },
});
