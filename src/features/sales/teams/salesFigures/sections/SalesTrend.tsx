import { TouchableOpacity, View } from 'react-native';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { NoFigures } from '#/features/sales/blocks/trends/NoFigures';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { dayKey } from '#/ui/common/calendar/dates';
import { Chart } from '#/ui/sales/charts';
import { amountTrend } from '../charts';
import { salesFiguresOperations } from '../operations';
import { chartWidth, type SectionProps } from './section';

const { getAmountTrend } = callsOf(salesFiguresOperations);

/** How sales go; a press shows the chart as large as the phone. */
export function SalesTrend({ subject, report }: SectionProps) {
  const { goPage } = usePageMoves();
  const open = () => {
    report('trending');
    goPage('ViewSaleTrender', { baseParams: JSON.stringify(subject) });
  };
  return (
    <>
      <DateSectionHeader border title="销售额趋势" />
      <AnswerView height={300} load={() => getAmountTrend({ ...subject, datekey: dayKey(), is_week: 0 })}>
        {({ list }) => {
          const option = amountTrend(list, true);
          if (option.series.length === 0) return <NoFigures tip="暂无数据" />;
          return (
            <TouchableOpacity accessibilityRole="button" accessibilityLabel="销售额趋势" onPress={open}>
              <View pointerEvents="none">
                <Chart option={option} padding={[40, 40, 40, 60]} width={chartWidth} height={300} />
              </View>
            </TouchableOpacity>
          );
        }}
      </AnswerView>
    </>
  );
}
