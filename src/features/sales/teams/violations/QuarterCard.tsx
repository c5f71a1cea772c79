/*
 * Draws a card with a picker for the quarter above a row of figures. It keeps no state: a chosen
 * quarter goes out through `onChoose`, and the owner passes it back and has the figures loaded for
 * it. `AnswerView` stands between the answer and `renderFigures`, which therefore deals only with
 * figures that have arrived.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { clamp } from '#/platform/numbers';
import type { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { PickerForCrmBase } from '#/ui/sales/formRows/PickerForCrmBase';
import type { quartersUpTo } from './quarters';
import type { Figure } from './records';

interface Props {
  quarters: ReturnType<typeof quartersUpTo>;
  /** The first day of the shown one. */
  quarter: string;
  figures: Answer<Figure[], { quarter: string; isTeam: boolean }>;
  onChoose: (quarter: string) => void;
}

/**
 * Both margins of the card together. The style halves it, and the width of a figure is taken from
 * what remains.
 */
const SIDES = 24;
const IN_SIGHT = 4;

/** The figures of a quarter, with the ones before it to choose. */
export const QuarterCard = ({ quarters, quarter, figures, onChoose }: Props) => (
  <View style={styles.card}>
    <PickerForCrmBase
      data={quarters}
      cols={1}
      value={quarter}
      onOk={([chosen = quarter]) => onChoose(chosen)}
    >
      <View style={styles.quarter}>
        <Text style={styles.name}>{quarters.find(({ value }) => value === quarter)?.label}</Text>
        <CommonIcon name="ic_spread" size={8} color={colors.ink} />
      </View>
    </PickerForCrmBase>
    <AnswerView answer={figures} height={56}>
      {renderFigures}
    </AnswerView>
  </View>
);

/**
 * On a screen of 375 there are 351 to share: two figures get 175.5 each, while six get 351 / 4 =
 * 87.75 and scroll. The lower bound of 1 keeps an empty list from dividing by zero.
 */
function renderFigures(figures: readonly Figure[]) {
  const width = (deviceWidth - SIDES) / clamp(figures.length, 1, IN_SIGHT);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {figures.map(({ name, value }, place) => (
        <View key={name ?? place} style={[styles.figure, { width }]}>
          <Text style={styles.value}>{value ?? '-'}</Text>
          <Text style={styles.label}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The height of 110 holds the quarter's 44 and the figures' 56. `CARD` in the team's page is
 * reckoned from it, so it has to follow a change.
 */
const styles = StyleSheet.create({
  card: {
    height: 110,
    marginHorizontal: SIDES / 2,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  quarter: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 16 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  figure: { alignItems: 'center', gap: 4 },
  value: { fontSize: 18, fontWeight: 'bold', color: colors.ink },
  label: { fontSize: 12, color: colors.grey },
});
