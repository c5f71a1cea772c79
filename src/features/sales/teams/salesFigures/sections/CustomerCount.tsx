import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { NoFigures } from '#/features/sales/blocks/trends/NoFigures';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { Chart } from '#/ui/sales/charts';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { type CompanyKind, companyKinds, companyTrend } from '../charts';
import { daysAgo } from '../days';
import { salesFiguresOperations } from '../operations';
import { chartWidth, type SectionProps } from './section';

const { getCompanyTrend } = callsOf(salesFiguresOperations);

const kinds = [
  { value: 'all', name: companyKinds.all.name, click: 'allNumber' },
  { value: 'normal', name: companyKinds.normal.name, click: 'ordinaryNumber' },
  { value: 'vip', name: companyKinds.vip.name, click: 'coreNumber' },
] as const;

/** How many merchants the private pool holds, day by day; a press shows the chart as large as the phone. */
export function CustomerCount({ subject, report }: SectionProps) {
  const { goPage } = usePageMoves();
  const [kind, choose] = useState<CompanyKind>('all');
  const day = daysAgo(1);
  const open = () => {
    report('chart');
    goPage('ViewCustomerTrend', { isVip: kind, baseParams: JSON.stringify(subject) });
  };
  return (
    <>
      <DateSectionHeader border title="私海商户数趋势" />
      <AnswerView
        height={300}
        load={() => getCompanyTrend({ ...subject, startDate: day, endDate: day, is_week: 0 })}
      >
        {({ list: points = [] }) => {
          if (points.length === 0) return <NoFigures tip="暂无数据" />;
          return (
            <>
              <SegmentedButtons
                autoWidth
                type="slider"
                buttons={kinds}
                onPress={({ value, click }) => {
                  report(click);
                  choose(value);
                }}
              />
              <TouchableOpacity accessibilityRole="button" accessibilityLabel="私海商户数趋势" onPress={open}>
                <View pointerEvents="none">
                  <Chart
                    option={companyTrend(points, kind, true)}
                    padding={[40, 65, 40, 50]}
                    width={chartWidth}
                    height={300}
                  />
                </View>
              </TouchableOpacity>
            </>
          );
        }}
      </AnswerView>
    </>
  );
}
