import { StyleSheet, Text, useWindowDimensions } from 'react-native';
import type { CardJump } from '#/features/sales/blocks/home/runJump';
import type { CardProps, CardRenderers, TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { Chart, type ChartOption } from '#/ui/sales/charts';
import { CardFrame } from '../../districtHome/shared/CardFrame';
import { clickDistrict } from '../../districtHome/shared/clickDistrict';
import { FigureGrid } from '../../districtHome/shared/FigureGrid';
import { type CategorySales, RankLegend, rankRow } from '../CategoryRankRow';
import { sharesOption, trendOption } from './chartOptions';
import type { Shares, Trend } from './records';

interface Figure extends CardJump {
  name?: string;
  format?: string;
  title?: string;
}

function FiguresCard({ card, onPress }: CardProps<Figure[]>) {
  const press = (figure: Figure) => {
    clickDistrict(salesClickIds.ViewSalesVolume.business, {
      card_title: card.title,
      card_type: 'DataDisplay',
      module: figure.title,
    });
    onPress(figure);
  };
  return (
    <CardFrame name={card.title} onPressDetail={card.jump_type ? () => onPress(card) : undefined}>
      <FigureGrid figures={card.data} onPress={press} />
    </CardFrame>
  );
}

const FIRST_ROWS = 5;

/** All rankings of the page unfold together. */
export interface Unfolding {
  showsAll?: boolean;
  showAll?: () => void;
}

function RankingCard({ card }: CardProps & { card: TemplateCard<CategorySales[]> & Unfolding }) {
  const { title, data = [], showsAll, showAll } = card;
  return (
    <CardFrame name={title}>
      {data.length > 0 && <RankLegend />}
      {(showsAll ? data : data.slice(0, FIRST_ROWS)).map(rankRow)}
      {!showsAll && data.length > FIRST_ROWS && (
        <Text accessibilityRole="button" style={styles.more} onPress={showAll}>
          查看更多
        </Text>
      )}
    </CardFrame>
  );
}

const SIDES = 32;

interface ChartCardProps {
  title?: string;
  option?: ChartOption;
  height: number;
  padding: [number, number, number, number];
}

function ChartCard({ title, option, height, padding }: ChartCardProps) {
  const width = useWindowDimensions().width - SIDES;
  return (
    option && (
      <CardFrame name={title}>
        <Chart option={option} width={width} height={height} padding={padding} />
      </CardFrame>
    )
  );
}

const TrendCard = ({ card: { title, data = {} } }: CardProps<Trend>) => (
  <ChartCard
    title={title}
    option={trendOption(data)}
    height={Array.isArray(data.list) ? 250 : 300}
    padding={[56, 24, 32, 64]}
  />
);

const SharesCard = ({ card: { title, data = {} } }: CardProps<Shares>) => (
  <ChartCard title={title} option={sharesOption(data)} height={250} padding={[32, 16, 32, 16]} />
);

export const renderers: CardRenderers = {
  DataDisplay: FiguresCard,
  CategoryTopAmount: RankingCard,
  trend: TrendCard,
  circle: SharesCard,
};

/** Whether there is anything to see of a card. */
export function isDrawable({ template = '', data }: TemplateCard) {
  if (template === 'trend') return trendOption(data ?? {}) !== undefined;
  if (template === 'circle') return sharesOption(data ?? {}) !== undefined;
  return template in renderers;
}

const styles = StyleSheet.create({
  more: { fontSize: 12, lineHeight: 44, textAlign: 'center', color: colors.grey },
});
