import { StyleSheet } from 'react-native';
import { DataGrid } from '#/common-components/sales/district';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { FigureTile } from '../../blocks/FigureTile';
import type { CardProps } from '../../blocks/home/TemplateCards';
import { CardFrame } from '../shared/CardFrame';
import { clickDistrict } from '../shared/clickDistrict';
import type { CardOfDay } from './DayCard';

const PAGE = 8;

/** Figures to swipe through, eight at a time. */
export function FiguresCard({ card, index, onPress }: CardProps & { card: CardOfDay }) {
  const { title, data = [], jump_type, day } = card;
  const openDetail = () => {
    onPress(card);
    // Only the cards below those of the day have a place that is reported.
    const place = day ? {} : { card_position: index };
    clickDistrict(salesClickIds.ViewDistrictHome.business, { ...place, card_title: title, chart_type: 1 });
  };
  const hasPages = data.length > PAGE;
  return (
    <CardFrame name={title} onPressDetail={jump_type ? openDetail : undefined}>
      <DataGrid showPagination={hasPages} style={hasPages && styles.withDots}>
        {data.map(({ name, format }, place) => (
          <FigureTile key={name ?? place} value={format} name={name} style={styles.figure} />
        ))}
      </DataGrid>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  withDots: { paddingBottom: 16 },
  figure: { paddingVertical: 14, paddingHorizontal: 4 },
});
