import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FigureTile } from '#/features/sales/blocks/FigureTile';
import type { CardProps, TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { isEmpty } from '#/platform/functions';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { FittingText } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { clickDistrict } from '../shared/clickDistrict';
import { type Figure, TrendFigure } from './TrendFigure';

/** A card with what belongs to one day. */
export interface CardOfDay extends TemplateCard<Figure[]> {
  /** Eight digits. */
  day?: string;
  /** Whether its figures are still those of another day. */
  isAwaited?: boolean;
  /** Shows the day before or after. */
  onStep?: (days: 1 | -1) => void;
}

/** The number in a figure, and the character after it. */
function splitFigure(figure: Figure['format'] = '') {
  const text = String(figure);
  const [number = '-'] = /-?\d+(?:\D\d+)*/.exec(text) ?? [];
  return { number, unit: /\d.*(\D)$/.exec(text)?.[1] };
}

const hasValue = ({ format }: Figure) => !isEmpty(format) && format !== '-';

const around = { top: 30, bottom: 30 };

/** Enough for its texts on every phone: their lines differ a little in height. */
export const DAY_CARD_HEIGHT = 220;

/** What a day has brought: the main figure, how it has changed, and others below. */
export function DayCard({ card }: CardProps & { card: CardOfDay }) {
  const { goPage } = usePageMoves();
  const { title = '', day, isAwaited, data = [], onStep } = card;
  const [main, ...others]: Figure[] = isAwaited ? data.map(({ name }) => ({ name })) : data;
  const trends = others.slice(0, 2);
  const figures = others.slice(2);
  const { number, unit } = splitFigure(main?.format);
  const { core } = salesClickIds.ViewDistrictHome;

  const open = (tabIndex: number) => goPage('ViewSalesVolume', { date: day, tabIndex });
  const pressFigure = (index: number) => {
    clickDistrict(core, { datekey: day, mudule: figures[index].name });
    // Figures without a value have no tab.
    if (hasValue(figures[index])) open(1 + figures.slice(0, index).filter(hasValue).length);
  };

  return (
    <View style={styles.card}>
      <Text style={styles.title}>{`${title} ${dayjs(day).format('YYYY年MM月DD日')}`}</Text>
      <View style={styles.row}>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={around}
          style={styles.step}
          onPress={() => onStep?.(-1)}
        >
          <StaticIcon icon="icon/iOS-arrow/arrow_light_grey_large" size={12} />
          <Text style={styles.stepText}>前一天</Text>
        </TouchableOpacity>
        <FittingText
          accessibilityRole="button"
          style={styles.main}
          onPress={() => {
            clickDistrict(core, { datekey: day, module: main?.name });
            open(0);
          }}
        >
          {number}
          {unit && <Text style={styles.unit}>{unit}</Text>}
        </FittingText>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={around}
          style={styles.step}
          onPress={() => onStep?.(1)}
        >
          <Text style={styles.stepText}>后一天</Text>
          <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={12} />
        </TouchableOpacity>
      </View>
      <View style={styles.trends}>
        {trends.map((figure, index) => (
          <TrendFigure key={figure.name ?? index} figure={figure} />
        ))}
      </View>
      <View style={styles.figures}>
        {figures.map((figure, index) => (
          <FigureTile
            key={figure.name ?? index}
            value={isEmpty(figure.format) ? '-' : figure.format}
            name={figure.name}
            style={styles.figure}
            nameStyle={styles.figureName}
            onPress={() => pressFigure(index)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: DAY_CARD_HEIGHT,
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stepText: { fontSize: 12, color: colors.grey },
  main: { flexShrink: 1, fontSize: 36, lineHeight: 44, fontWeight: 'bold', color: colors.red },
  unit: { fontSize: 16 },
  trends: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  figures: { flexDirection: 'row', gap: 8 },
  figure: {
    flex: 1,
    paddingVertical: 12,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: '#F7F8FA',
  },
  figureName: { color: colors.ink, opacity: 0.6 },
});
