import { StyleSheet, Text, View } from 'react-native';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { parseServerLink } from '#/shell/sales/openPage';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { mineOperations } from '../operations';
import { FigureCard } from './FigureCard';

const { getUserExpenses } = callsOf(mineOperations);

interface Props {
  title?: string;
}

/** What the salesperson can spend on his merchants. */
export function FundsCard({ title }: Props) {
  const { goPage, clickTrace } = usePageMoves();
  const { icon, click_url, expenses_quota } = useAnswer(() => getUserExpenses()).value ?? {};
  const open = () => {
    clickTrace(salesClickIds.Mine.fundUseMore, { sale_id: sessionInfo.app.sales_id });
    goPage(parseServerLink(click_url).routeName);
  };
  return (
    <View>
      <Text style={styles.title}>我的资金</Text>
      <FigureCard
        icon={icon || 'icon/mine_coupon'}
        title={title}
        more={click_url ? '查看详情' : undefined}
        onPress={click_url ? open : undefined}
        figures={expenses_quota}
        titleKey="title"
        valueKey="value"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8, fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
