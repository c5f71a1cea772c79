import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SwitchTabs } from '#/features/sales/blocks/SwitchTabs';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { colors } from '#/ui/common/theme/colors';
import { ChartView } from '#/ui/sales/optionCharts';
import { fundChart, seriesColors } from './fundChart';
import { feeOperations } from './operations';
import type { CurrentFund, FeeKind, FundMonth } from './records';

const { getCurrMoney, getChartData } = callsOf(feeOperations);

type Chart = Parameters<typeof fundChart>[1];

const words = {
  adjust: { analysis: '调价分析', fund: '当期可用调价金额 (元)', count: '调价次数' },
  coupon: { analysis: '优惠券分析', fund: '当期可用优惠券金额 (元)', count: '发放次数' },
};

interface Props {
  kind: FeeKind;
  /** Also told when the shown chart is pressed. */
  onPressChart: (name: string) => void;
}

/** How a kind of fees has been used month by month, and what is left of it. */
export function FundCard({ kind, onPressChart }: Props) {
  const [chart, show] = useState<Chart>('analysis');
  const press = (pressed: Chart) => {
    onPressChart(pressed === 'analysis' ? '分析' : '使用');
    show(pressed);
  };
  return (
    <View style={styles.card}>
      <SwitchTabs<Chart>
        tabs={[
          { key: 'analysis', title: words[kind].analysis },
          { key: 'usage', title: '使用情况' },
        ]}
        activeKey={chart}
        style={styles.tabs}
        switchStyle={styles.tab}
        activeSwitchStyle={[styles.tab, styles.activeTab]}
        textStyle={styles.text}
        activeTextStyle={styles.activeText}
        onClick={press}
      />
      <AnswerView load={async () => (await getChartData({ expenses_type: kind })).data ?? []} height={330}>
        {months => <Months kind={kind} chart={chart} months={months} />}
      </AnswerView>
      <AnswerView load={() => getCurrMoney({ expenses_type: kind })} height={120}>
        {fund => <Fund kind={kind} fund={fund} />}
      </AnswerView>
    </View>
  );
}

function Months({ kind, chart, months }: { kind: FeeKind; chart: Chart; months: FundMonth[] }) {
  const { option, names } = useMemo(() => fundChart(kind, chart, months), [kind, chart, months]);
  return (
    <>
      <ChartView option={option} height={300} />
      <View style={styles.legend}>
        {names.map((name, place) => (
          <View key={name} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: seriesColors[place] }]} />
            <Text style={styles.note}>{name}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

const Fund = ({ kind, fund }: { kind: FeeKind; fund: CurrentFund }) => (
  <View style={styles.fund}>
    <Text style={styles.note}>{words[kind].fund}</Text>
    <Text style={styles.money}>{fund.remaind_money ?? '-'}</Text>
    <View style={styles.figures}>
      {[
        ['总额度', fund.total_money],
        ['已用额度', fund.used_money],
        [words[kind].count, fund.count],
      ].map(([name, value], place) => (
        <View key={name} style={[styles.figure, place > 0 && styles.divided]}>
          <Text style={styles.value}>{value ?? '-'}</Text>
          <Text style={styles.note}>{name}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 10, paddingVertical: 10, backgroundColor: colors.white },
  tabs: { marginHorizontal: 20 },
  tab: { flex: 1 },
  text: { color: colors.darkGrey },
  activeTab: { backgroundColor: colors.blue },
  activeText: { fontWeight: 'bold' },
  legend: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  note: { fontSize: 12, color: colors.grey },
  fund: { alignItems: 'center', gap: 4, paddingHorizontal: 16 },
  money: { fontSize: 36, fontWeight: 'bold', color: colors.ink },
  figures: { alignSelf: 'stretch', flexDirection: 'row', marginTop: 8 },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: colors.line },
  value: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
