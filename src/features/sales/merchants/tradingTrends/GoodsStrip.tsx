import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { SKU } from '../merchantDetail/shared/SKU';
import type { BoughtGoods } from './operations';

interface Props {
  goods: readonly BoughtGoods[];
  chosen?: BoughtGoods;
  /** Marks all of them as new. */
  areNew: boolean;
  onChoose: (goods: BoughtGoods) => void;
  onEndReached: () => void;
}

const trends: Record<string, boolean | undefined> = { 1: true, 2: false };

/** Goods side by side, one of which is chosen. */
export const GoodsStrip = ({ goods, chosen, areNew, onChoose, onEndReached }: Props) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.strip}
    data={goods}
    extraData={chosen}
    keyExtractor={({ sku_id }) => String(sku_id)}
    onEndReached={onEndReached}
    renderItem={({ item }) => {
      const isChosen = item.sku_id === chosen?.sku_id;
      const { ssu_name, curr_ssu_price, range } = item.ssu_list?.[0] ?? {};
      return (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityState={{ selected: isChosen }}
          activeOpacity={0.7}
          onPress={() => onChoose(item)}
        >
          <SKU
            item={{ name: ssu_name, desc: `本月购买: ${item.sku_days ?? 0}次`, amount: curr_ssu_price }}
            up={trends[String(range)]}
            width={127}
            height={80}
            numberOfLines={1}
            fontSize={12}
            active={isChosen}
          />
          {isChosen && <View pointerEvents="none" style={styles.outline} />}
          {areNew && <StaticIcon icon="icon/icon_new" size={25} style={styles.badge} />}
        </TouchableOpacity>
      );
    }}
  />
);

const styles = StyleSheet.create({
  strip: { alignItems: 'flex-start', paddingLeft: 11, paddingRight: 4 },
  outline: {
    position: 'absolute',
    top: 12,
    bottom: 12,
    left: 5,
    right: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.blue,
  },
  badge: { position: 'absolute', right: 5, bottom: 11 },
});
