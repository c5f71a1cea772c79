import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { FittingText } from '#/platform/ui/FittingText';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface RatioCard {
  name?: string;
  /** Explains the name. */
  hint?: string;
  label: string;
  figure?: Figure;
  unit?: string;
  /** In percent. */
  proportion?: Figure;
  /** 1: the share has risen; empty or 0: it is the same; anything else: it has fallen. */
  trend?: Figure;
  /** What it is compared with. */
  since: string;
}

/** Yuan with commas; parentheses stand for a minus. Further decimals are cut, not rounded. */
export function formatAmountText(amount?: Figure | null) {
  const value = Number(amount);
  if (isEmpty(amount) || Number.isNaN(value)) return '0.00';
  const [whole, decimals = ''] = String(Math.abs(value)).split('.');
  const cents = `${decimals}00`.slice(0, 2);
  const text = whole.replace(/\B(?=(\d{3})+$)/g, ',') + (cents === '00' ? '' : `.${cents}`);
  return value < 0 ? `(${text})` : text;
}

/** A category with what was sold of it. */
export const salesRatio = (
  row: { class_name?: string; amount?: Figure; proportion?: Figure; range?: Figure },
  since = '31天前',
): RatioCard => ({
  name: row.class_name,
  label: '销售额',
  figure: formatAmountText(row.amount),
  unit: '元',
  proportion: row.proportion,
  trend: row.range,
  since,
});

const Hint = ({ text }: { text: string }) => (
  <IconButton label="说明" icon="icon/icon_dec" onPress={() => nativeBridge.showToast(text)} />
);

function Share({ proportion, trend, since }: RatioCard) {
  const isSame = isEmpty(trend) || Number(trend) === 0;
  const hasRisen = Number(trend) === 1;
  const color = !isSame && { color: hasRisen ? '#2EC538' : '#FF4300' };
  return (
    <View style={styles.line}>
      <Text style={styles.label}>占比</Text>
      <Text style={[styles.figure, color]}>{proportion}</Text>
      <Text style={[styles.unit, color]}>%</Text>
      {!isSame && (
        <>
          <StaticIcon icon={`icon/icon_${hasRisen ? 'up' : 'down'}_r`} size={12} />
          <Hint text={`${hasRisen ? '高' : '低'}于${since}占比`} />
        </>
      )}
    </View>
  );
}

/** Shares of a whole beside each other, each with its trend. */
export const RatioCardList = ({ cards }: { cards: readonly RatioCard[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.list}>
    {cards.map((card, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two shares may have the same name
      <View key={index} style={styles.card}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.name}>
            {card.name}
          </Text>
          {Boolean(card.hint) && <Hint text={card.hint as string} />}
        </View>
        <View style={styles.line}>
          <Text style={styles.label}>{card.label}</Text>
          <FittingText style={styles.figure}>{card.figure}</FittingText>
          <Text style={styles.unit}>{card.unit}</Text>
        </View>
        <Share {...card} />
      </View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { gap: 12, paddingTop: 8, paddingBottom: 7, paddingHorizontal: 12, backgroundColor: colors.white },
  card: {
    width: 180,
    height: 95,
    justifyContent: 'center',
    gap: 4,
    padding: 12,
    borderWidth: 0.5,
    borderRadius: 2,
    borderColor: colors.ground,
    backgroundColor: colors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  label: { fontSize: 14, color: colors.grey },
  figure: { flexShrink: 1, fontSize: 20, color: colors.ink },
  unit: { fontSize: 14, color: colors.ink },
});
