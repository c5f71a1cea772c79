/*
 * Draws a tile of fixed size: a name box on top, then an optional description and an optional
 * price, spread over the height. Being active changes only colours, and the tile itself takes no
 * presses.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { PriceNumber } from '#/ui/sales/controls/PriceNumber';

interface Props {
  item: { name?: string; desc?: string; amount?: number | string };
  /** Whether the amount rose or fell. */
  up?: boolean;
  /**
   * The tile's vertical margins come on top of it: 114 takes 138 in all.
   */
  height?: number;
  width?: number;
  /**
   * Also sets the height of the name box, by default 2 × 20 = 40, which is kept free even without
   * a name.
   */
  numberOfLines?: 1 | 2;
  /** It is the chosen one. */
  active?: boolean;
  /**
   * For name and description; the price isn't given it.
   */
  fontSize?: number;
}

/** A tile with goods and what they cost. */
export function SKU({
  item: { name, desc, amount },
  up,
  height = 114,
  width = 118,
  numberOfLines = 2,
  active = false,
  fontSize = 14,
}: Props) {
  // An active tile hands this colour on to the price as well, for the figure and as `upColor`.
  const text = { fontSize, color: active ? colors.blue : colors.ink };
  return (
    <View style={[styles.tile, { width, height }]}>
      <View style={{ height: numberOfLines * 20 }}>
        {Boolean(name) && (
          <Text style={[styles.name, text]} numberOfLines={numberOfLines}>
            {name}
          </Text>
        )}
      </View>
      {Boolean(desc) && <Text style={text}>{desc}</Text>}
      {!isEmpty(amount) && (
        <PriceNumber
          value={amount}
          up={up}
          numStyle={active && { color: text.color }}
          upColor={active ? text.color : undefined}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    marginVertical: 12,
    marginHorizontal: 5,
    paddingVertical: 12,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 4,
    backgroundColor: colors.white,
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.08)',
  },
  name: { lineHeight: 20, textAlign: 'center' },
});
