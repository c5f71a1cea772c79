import type { CardProps } from '#/features/sales/blocks/home/TemplateCards';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { CardFrame } from '../shared/CardFrame';
import { clickDistrict } from '../shared/clickDistrict';
import { FigureGrid } from '../shared/FigureGrid';
import type { CardOfDay } from './DayCard';

export function FiguresCard({ card, index, onPress }: CardProps & { card: CardOfDay }) {
  const { title, data, jump_type, day } = card;
  const openDetail = () => {
    onPress(card);
    // Only the cards below those of the day have a place that is reported.
    const place = day ? {} : { card_position: index };
    clickDistrict(salesClickIds.ViewDistrictHome.business, { ...place, card_title: title, chart_type: 1 });
  };
  return (
    <CardFrame name={title} onPressDetail={jump_type ? openDetail : undefined}>
      <FigureGrid figures={data} />
    </CardFrame>
  );
}
