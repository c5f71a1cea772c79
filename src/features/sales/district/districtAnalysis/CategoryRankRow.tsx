import { StyleSheet, Text, View } from 'react-native';
import { DotLegend } from '#/features/sales/blocks/DotLegend';
import { FittingText } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { RateBar } from '../districtHome/shared/RateBar';

/** What a category of goods has sold. The shares are fractions of 1. */
export interface CategorySales {
  class1_name?: string;
  sales_sum_amount?: number | string;
  order_success?: number | string;
  all_amount_perce?: number | string;
  order_success_perce?: number | string;
}

interface Props {
  /** From 1 on. */
  ranking: number | string;
  category?: string;
  amount?: number | string;
  /** Of orders. */
  quantity?: number | string;
  amountPercent?: number;
  quantityPercent?: number;
}

const medals = ['icon/match_first', 'icon/match_second', 'icon/match_third'];

/** A category's place in a ranking, its sales and its orders. */
export function CategoryRankRow({ ranking, category, ...figures }: Props) {
  const medal = medals[Number(ranking) - 1];
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={styles.place}>
          {medal ? (
            <StaticIcon icon={medal} style={styles.medal} accessibilityLabel={`第${ranking}名`} />
          ) : (
            <Text style={styles.ranking}>{ranking}</Text>
          )}
        </View>
        <Text numberOfLines={1} style={[styles.category, medal && styles.bold]}>
          {category}
        </Text>
      </View>
      <View style={styles.line}>
        <RateBar percent={figures.amountPercent} unfilled={false} style={styles.bar} />
        <FittingText style={[styles.figure, styles.bold]}>{figures.amount}</FittingText>
      </View>
      <View style={styles.line}>
        <RateBar
          percent={figures.quantityPercent}
          unfilled={false}
          style={styles.bar}
          barStyle={styles.quantity}
        />
        <FittingText style={styles.figure}>{figures.quantity}</FittingText>
      </View>
    </View>
  );
}

/** The row of a category at a place of its list, counted from 0. */
export const rankRow = (sales: CategorySales, index: number) => (
  <CategoryRankRow
    key={index}
    ranking={index + 1}
    category={sales.class1_name}
    amount={sales.sales_sum_amount}
    quantity={sales.order_success}
    amountPercent={100 * Number(sales.all_amount_perce)}
    quantityPercent={100 * Number(sales.order_success_perce)}
  />
);

/** What the bars of the rows below it mean. */
export const RankLegend = () => (
  <View style={styles.legend}>
    <DotLegend
      marks={[
        [colors.red, '销售额'],
        [colors.blue, '订单数'],
      ]}
    />
  </View>
);

const styles = StyleSheet.create({
  legend: { paddingTop: 12, backgroundColor: colors.white },
  row: {
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  place: { width: 20, height: 24, alignItems: 'center', justifyContent: 'center' },
  medal: { width: 20, height: 24 },
  ranking: { fontSize: 14, fontWeight: 'bold', color: colors.lightGrey },
  category: { flex: 1, fontSize: 14, color: colors.ink },
  bold: { fontWeight: 'bold', color: colors.ink },
  // They begin under the name of the category.
  bar: { flex: 1, marginLeft: 28 },
  quantity: { backgroundColor: colors.blue },
  figure: { width: 80, fontSize: 12, lineHeight: 18, textAlign: 'right', color: colors.grey },
});
