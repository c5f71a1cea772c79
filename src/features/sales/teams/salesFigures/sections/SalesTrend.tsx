import { useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { useLatestAnswer } from '#/features/sales/blocks/useLatestAnswer';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { Chart, type ChartOption } from '#/ui/sales/charts';
import { amountTrend } from '../charts';
import { dayKey } from '../days';
import { compassOperations } from '../operations';
import { chartWidth, type SectionProps } from './section';

const { getAmountTrend } = callsOf(compassOperations);

/** How sales go; a press shows the chart as large as the phone. */
export function SalesTrend({ subject, report }: SectionProps) {
  const { goPage } = usePageMoves();
  const [option, ask] = useLatestAnswer<ChartOption>();
  useEffect(() => {
    const answer = getAmountTrend({ ...subject, datekey: dayKey(), is_week: 0 });
    ask(answer.then(({ list }) => amountTrend(list, true)));
  }, [subject, ask]);

  if (!option?.series.length) return null;
  const open = () => {
    report('trending');
    goPage('ViewSaleTrender', { baseParams: JSON.stringify(subject) });
  };
  return (
    <>
      <DateSectionHeader border title="销售额趋势" />
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="销售额趋势" onPress={open}>
        <View pointerEvents="none">
          <Chart option={option} padding={[40, 40, 40, 60]} width={chartWidth} height={300} />
        </View>
      </TouchableOpacity>
    </>
  );
}
