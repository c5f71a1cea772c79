/*
 * Draws one day of a calendar: a check mark, the date and a label on a coloured ground. Two
 * exported cells differ only in their palette; each turns its type into a colour and leaves the
 * drawing to DayCell. Cells of one band look joined because only the outer corners of its first
 * and last day are round.
 */
import type { StyleProp } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { Token, ViewStyle } from '#/ui/common/theme/resolve';
import type { Edge } from './bonusDays';

interface DayProps {
  /** Where in its band the day stands. */
  edge?: Edge;
  /** In full colour. */
  selected?: boolean;
  checked?: boolean;
  text: string;
  /** A label under the date. */
  info?: string;
  style?: StyleProp<ViewStyle>;
}

const WHITE = '$text_color_revert';

const bonusColors = { white: WHITE, pink: '$primary_color', gray: '$text_color_sub' } as const;
const statusColors = {
  orange: '$waiting_color',
  blue: '$primary_color',
  green: '$crm_up_color',
  gray: '$text_color_sub',
} as const;

/** A kind of day; any other has no ground. */
export type BonusDayType = keyof typeof bonusColors;

/**
 * The type is taken out of the props and only its colour goes on. Without a type the colour is
 * undefined, and the cell has no ground.
 */
export const BonusDayCell = ({ type, ...day }: DayProps & { type?: BonusDayType }) => (
  <DayCell {...day} color={type && bonusColors[type]} />
);

export const StatusDayCell = ({ type, ...day }: DayProps & { type?: keyof typeof statusColors }) => (
  <DayCell {...day} color={type && statusColors[type]} />
);

/** A day of a calendar whose coloured days form bands. */
function DayCell(props: DayProps & { color?: Token }) {
  const { color, edge = 'medium', selected, checked, text, info, style } = props;
  // A selected day takes the colour itself, any other the same token with a suffix. Without a
  // colour there is no ground, so being selected changes nothing.
  const ground = color && { backgroundColor: selected ? color : (`${color} | 66` as Token) };
  // White is left out because inverted text has that same colour and would vanish on its ground.
  // The check mark follows suit: white when inverted, the day's own colour on other coloured days,
  // and the primary colour on white or bare ones.
  const isInverted = selected && color && color !== WHITE;
  const textStyle = isInverted && styles.inverted;
  return (
    <View style={[styles.cell, ground, styles[edge], style]}>
      <View style={styles.mark}>
        {checked && (
          <CommonIcon
            name="ic_radio"
            size={12}
            color={isInverted ? WHITE : color && color !== WHITE ? color : '$primary_color'}
          />
        )}
      </View>
      <Text style={[styles.text, textStyle]}>{text}</Text>
      <Text numberOfLines={1} style={[styles.info, textStyle]}>
        {info}
      </Text>
    </View>
  );
}

/**
 * The first day of a band is rounded on the left and the last on the right; a band of one day gets
 * all four corners.
 */
const [left, right] = [
  { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
];

/**
 * The names start, end, signal and medium must match the values of Edge, which serve as keys here.
 * The mark and the label have fixed heights, so the dates of a row stay level whether or not those
 * are filled.
 */
const styles = CStyleSheet.create({
  cell: { height: 64, alignItems: 'center', justifyContent: 'center', gap: 2 },
  start: left,
  end: right,
  signal: { borderRadius: 8 },
  medium: {},
  mark: { height: 12 },
  text: { fontSize: 14, fontWeight: '500', color: '$text_color' },
  info: { height: 10, fontSize: 9, lineHeight: 10, color: '$text_color' },
  inverted: { color: '$text_color_revert' },
});
