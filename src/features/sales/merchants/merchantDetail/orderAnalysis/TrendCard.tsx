import { useMemo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { NoFigures } from '#/features/sales/blocks/trends/NoFigures';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { popupSimple } from '#/ui/common/popups/PopupSimpleView';
import { colors } from '#/ui/common/theme/colors';
import { ChartView } from '#/ui/sales/optionCharts';
import { ChartOption } from './ChartOption';
import type { TrendPoint } from './records';
import { chosenFigures, FIGURES, trendChart } from './trendChart';

interface Props {
  trending: readonly TrendPoint[];
  /** The values of one figure or two. */
  chosen: readonly string[];
  onChoose: (chosen: string[]) => void;
  onTouch: () => void;
}

/** How the merchant's orders go, as one line or two. */
export function TrendCard({ trending, chosen, onChoose, onTouch }: Props) {
  const option = useMemo(() => trendChart(trending, chosen), [trending, chosen]);
  const openChoice = async () => {
    const figures = await popupSimple<readonly unknown[]>({
      animationType: 'slide-up',
      content: close => (
        <ChartOption options={chosen} data={FIGURES} onCancel={() => close()} onConfirm={close} />
      ),
    });
    if (figures) onChoose(figures.map(String));
  };
  return (
    <View style={styles.card}>
      <DateSectionHeader title="订单趋势">
        <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.choice} onPress={openChoice}>
          <Text style={styles.label}>
            {chosenFigures(chosen)
              .map(({ label }) => label)
              .join(',')}
          </Text>
          <CommonIcon name="ic_triangle_down" size={8} color={colors.grey} />
        </TouchableOpacity>
      </DateSectionHeader>
      {trending.length > 0 ? (
        <ChartView option={option} height={chosen.length > 1 ? 300 : 231} onTouch={onTouch} />
      ) : (
        <NoFigures tip="暂无订单数据" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 12, backgroundColor: colors.white },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { fontSize: 12, color: colors.darkGrey },
});
