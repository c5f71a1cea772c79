import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { LinearGradientView } from '#/ui/common/drawing/LinearGradientView';
import { colors } from '#/ui/common/theme/colors';
import { useAsked, useMerchant } from '../shared/merchants';

interface CardProps {
  title: string;
  /** How much of the total is reached. */
  cur?: number;
  total?: number;
  btnDesc: string;
  colors: [start: string, stop: string];
  /** Without it there is no button. */
  onPress?: () => void;
}

const TaskItem = ({ title, cur, total, btnDesc, colors: [startColor, stopColor], onPress }: CardProps) => (
  <LinearGradientView startColor={startColor} stopColor={stopColor} style={styles.card}>
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.figures}>
        {cur ?? '-'}/{total ?? '-'}
      </Text>
    </View>
    {onPress && (
      <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
        <Text style={[styles.buttonText, { color: startColor }]}>{btnDesc}</Text>
      </TouchableOpacity>
    )}
  </LinearGradientView>
);

/** What the salesperson can earn with the merchant. */
export const IncomeTasks = observer(() => {
  const { companyId, activityNum, profitPoint } = useMerchant();
  useAsked(activityNum, profitPoint);
  const { goPage, wayTo } = usePageMoves();
  const { assess_count, all_running_count } = activityNum.value ?? {};
  const { cur_score, total_score } = profitPoint.value ?? {};
  return (
    <View style={styles.row}>
      <TaskItem
        title="激励任务数"
        cur={assess_count}
        total={all_running_count}
        btnDesc="赚收益"
        colors={['#E96E4E', '#D03732']}
        onPress={wayTo('ViewIncentiveList', { company_id: companyId, type: 'custom' })}
      />
      <TaskItem
        title="当日积分"
        cur={cur_score}
        total={total_score}
        btnDesc="赚积分"
        colors={['#6293F4', colors.blue]}
        onPress={() => goPage('ViewProfitCompanyTaskDetail', { companyId })}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 8,
    borderBottomColor: colors.ground,
    backgroundColor: colors.white,
  },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 4,
    overflow: 'hidden',
  },
  texts: { flexShrink: 1, gap: 4 },
  title: { fontSize: 12, color: colors.white },
  figures: { fontSize: 10, color: colors.white },
  button: {
    height: 18,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 9,
    backgroundColor: colors.white,
  },
  buttonText: { fontSize: 10 },
});
