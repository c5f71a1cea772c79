import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { known } from '#/shell/common/text';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import type { DetailUnit, GoodsDetail } from '../records';

interface Props {
  name?: string;
  units: readonly DetailUnit[];
  /** Of the chosen one. */
  place: number;
  marketingInfo: NonNullable<GoodsDetail['marketingInfo']>;
  onPress: (place: number) => void;
}

/** What the chosen sale unit costs, and the others to choose from. */
export function UnitPrices({ name, units, place, marketingInfo, onPress }: Props) {
  const { ssu_id, original_price } = units[place];
  const { promotePrice, baojiagou: { price: surePrice } = {} } = marketingInfo[String(ssu_id)] ?? {};
  const isPromoted = !isEmpty(promotePrice);
  return (
    <View style={styles.block}>
      <Text style={styles.name}>{name}</Text>
      <View style={styles.prices}>
        <Text style={styles.price}>{known`￥${isPromoted ? promotePrice : original_price}`}</Text>
        {!isEmpty(surePrice) && (
          <>
            <Text style={styles.sure}>￥{surePrice}</Text>
            <Text style={styles.tag}>保价购</Text>
          </>
        )}
      </View>
      {isPromoted && <Text style={styles.before}>{known`￥${original_price}`}</Text>}
      <View style={styles.units}>
        {units.map((unit, index) => {
          const isChosen = index === place;
          const isSoldOut = Number(unit.stock_flag) === 2;
          const badge = isSoldOut ? '售罄' : marketingInfo[String(unit.ssu_id)]?.label;
          return (
            <TouchableOpacity
              key={unit.ssu_id}
              accessibilityRole="radio"
              aria-checked={isChosen}
              style={[styles.unit, isChosen && styles.chosen]}
              onPress={() => onPress(index)}
            >
              <Text numberOfLines={2} style={[styles.format, isChosen && styles.white]}>
                {unit.ssu_format}
              </Text>
              {!isEmpty(badge) && <Text style={[styles.badge, isSoldOut && styles.grey]}>{badge}</Text>}
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  name: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: colors.ink },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  price: { fontSize: 24, fontWeight: 'bold', color: colors.red },
  sure: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  tag: {
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: colors.ink,
  },
  before: { fontSize: 12, textDecorationLine: 'line-through', color: colors.grey },
  units: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 28, rowGap: 12, marginTop: 8 },
  unit: {
    width: (deviceWidth - 60) / 2,
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 15,
  },
  chosen: { borderColor: colors.blue, backgroundColor: colors.blue },
  format: { fontSize: 12, lineHeight: 14, textAlign: 'center', color: colors.ink },
  white: { color: colors.white },
  badge: {
    position: 'absolute',
    top: -8,
    right: 4,
    paddingHorizontal: 4,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 14,
    color: colors.white,
    backgroundColor: colors.red,
  },
  grey: { backgroundColor: colors.grey },
});
