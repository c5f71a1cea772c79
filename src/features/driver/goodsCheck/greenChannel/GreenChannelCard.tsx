/*
 * Draws green-channel goods as a card: name, subtitles, folded further titles, labels, and one row
 * for each figure. It serves both the list of reported differences, where it has buttons, and the
 * report form, where it is shown without them. Texts and labels that are empty take no space.
 */
import { isEmpty } from '#/platform/functions';
import { known } from '#/shell/common/text';
import { ButtonRow, type ButtonRowProps } from '#/shell/driver/widgets/ButtonRow';
import { FoldingText } from '#/shell/driver/widgets/FoldingText';
import { JoinedText } from '#/shell/driver/widgets/JoinedText';
import { Labels } from '#/shell/driver/widgets/Labels';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { GreenChannelGoods } from './records';

interface Props {
  goods: GreenChannelGoods;
  /** Without it the goods can only be looked at. */
  onButtonPress?: ButtonRowProps['onPress'];
}

/** Goods with their quantities, such as what was ordered and what came. */
export function GreenChannelCard({ goods, onButtonPress }: Props) {
  // A record without header or figures still renders; the defaults stand in for undefined, but not
  // for null.
  const { header = {}, datas = [], buttons } = goods;
  const { name, subTitles, thirdTitles, labels } = header;
  // Buttons in the record aren't enough to show the row: the owner must also pass `onButtonPress`.
  // Figures are keyed by their place, so rows may not carry state of their own.
  return (
    <View style={styles.card}>
      {!isEmpty(name) && <Text style={styles.name}>{name}</Text>}
      {!isEmpty(subTitles) && <JoinedText texts={subTitles} style={styles.hint} />}
      {!isEmpty(thirdTitles) && (
        <FoldingText style={styles.hint}>
          <JoinedText texts={thirdTitles} />
        </FoldingText>
      )}
      {!isEmpty(labels) && <Labels labelsData={labels} />}
      {datas.map(({ title, value, valueColor, valueLabels }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: titles may be missing
        <View key={place} style={styles.figure}>
          <Text style={styles.title}>{known`${title}:`}</Text>
          <Text style={[styles.value, { color: valueColor }]}>{value}</Text>
          {!isEmpty(valueLabels) && <Labels labelsData={valueLabels} />}
        </View>
      ))}
      {onButtonPress && <ButtonRow buttons={buttons} onPress={onButtonPress} />}
    </View>
  );
}

/**
 * `value` sets no colour, because that comes with each figure as `valueColor`. The `gap` spaces
 * the parts, so one that is left out leaves no hole.
 */
const styles = CStyleSheet.create({
  card: {
    padding: 12,
    gap: 4,
    borderBottomWidth: 1,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  name: { fontSize: '$font_size_md', fontWeight: 'bold', color: '$text_color' },
  hint: { fontSize: '$font_size_hint', lineHeight: 16, color: '$text_color_secondary' },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  title: { fontSize: 16, color: '$text_color_sub' },
  value: { fontSize: 16 },
});
