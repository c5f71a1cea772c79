/*
 * Sets the figures of two months side by side and marks how they differ. `MonthComparison` does so
 * for the total points, with a pill between the halves; `ComparedFigureRow` does it for any other
 * field, with an arrow beside the current value. Both take the difference from `changeOf`, where a
 * missing or unreadable figure counts as no change, and both draw a mark only if the difference is
 * not 0.
 */
import { StyleSheet, Text, View } from 'react-native';
import { changeColor, FigureTile } from '#/features/sales/blocks/FigureTile';
import type { Figure } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { MonthPoints } from './records';

interface Props {
  last: MonthPoints;
  current: MonthPoints;
}

/** In whole points. */
const changeOf = (last?: Figure, current?: Figure) => Math.trunc(Number(current) - Number(last)) || 0;

/**
 * Expects a change other than 0, as 0 would give the arrow down; both callers check that first.
 */
const arrow = (change: number, color: string) =>
  `icon/icon_arrow_${change > 0 ? 'up' : 'down'}_thin_${color}`;

/** The points of both months, and the difference between them. */
export function MonthComparison({ last, current }: Props) {
  // From 80 to 95.5 the difference of 15.5 is cut to 15. If a month has no figure, the subtraction
  // gives NaN, which becomes 0, and the pill is left out.
  const change = changeOf(last.score_nums, current.score_nums);
  // One colour for the current total and the pill, so that they match.
  const color = changeColor(change);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <FigureTile value={last.score_nums} name="上月积分" style={styles.half} valueStyle={styles.total} />
        <FigureTile
          value={current.score_nums}
          name="本月积分"
          style={styles.half}
          valueStyle={[styles.total, { color }]}
        />
        {change !== 0 && (
          <View pointerEvents="none" style={styles.middle}>
            <View style={[styles.pill, { backgroundColor: color }]}>
              <StaticIcon icon={arrow(change, 'white')} size={10} />
              <Text style={styles.change}>{Math.abs(change)}</Text>
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Describes a row as data, so that a page can list its figures once and draw them for whichever
 * months arrive.
 */
export interface ComparedFigure {
  field: keyof MonthPoints;
  /** Without the month. */
  title: string;
  /** The difference says nothing. */
  hidesChange?: boolean;
  /** Opens what the figure is made of. */
  open?: () => void;
}

/** One figure of both months beside each other. */
export function ComparedFigureRow({ last, current, figure }: Props & { figure: ComparedFigure }) {
  const { field, title, hidesChange, open } = figure;
  // A hidden change is treated as 0 and so takes the same way out as an equal figure: no arrow.
  // Otherwise 20 to 22 gives a green arrow up, and 22 to 20 a red one down.
  const change = hidesChange ? 0 : changeOf(last[field], current[field]);
  return (
    <View style={styles.row}>
      <View style={[styles.half, styles.past]}>
        <FigureTile
          value={last[field]}
          name={`上月${title}`}
          valueStyle={styles.grey}
          style={styles.shrinking}
        />
        {open && (
          <IconButton label={`${title}明细`} icon="icon/iOS-arrow/arrow_right_grey_large" onPress={open} />
        )}
      </View>
      <FigureTile
        value={current[field]}
        name={`本月${title}`}
        beside={change !== 0 && <StaticIcon icon={arrow(change, change > 0 ? 'green' : 'red')} size={12} />}
        style={styles.half}
      />
    </View>
  );
}

/**
 * `middle` covers the whole row and centres the pill on the border of the two halves, which are
 * 50% wide each. The sign is shown by the arrow alone, since the pill's text is the absolute
 * value.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  half: { width: '50%', paddingHorizontal: 8 },
  total: { fontSize: 24 },
  past: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  grey: { color: colors.grey },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  pill: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  change: { fontSize: 12, color: colors.white },
});
