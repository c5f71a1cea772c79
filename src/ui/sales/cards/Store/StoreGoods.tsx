/*
 * Draws goods as small tiles of picture, name and description and lays them side by side in a
 * scrolling strip. The strip is generic over the type of the good: a press hands back the caller's
 * own object, with whatever further fields it has, while the tile receives just the three it
 * draws.
 */
import { CardImage } from '#/ui/common/cards/CardImage';
import { CStyleSheet, GHScrollView, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { ImageStyle } from '#/ui/common/theme/resolve';
import type { StoreGoodData } from './records';

export function StoreGood({ name, desc, sku_pic }: StoreGoodData) {
  return (
    <View style={styles.good}>
      <CardImage uri={sku_pic} style={styles.picture as ImageStyle} />
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
      <Text style={styles.desc} numberOfLines={1}>
        {desc}
      </Text>
    </View>
  );
}

interface StoreGoodsProps<Good extends StoreGoodData> {
  data?: readonly Good[];
  onPress?: (good: Good) => void;
}

/** Goods in a strip that scrolls sideways. */
export function StoreGoods<Good extends StoreGoodData>({ data = [], onPress }: StoreGoodsProps<Good>) {
  // Undefined and an empty list both end here, so no scroll view is left standing without content.
  if (data.length === 0) return null;
  // Keys are positions, so after a change of order React reuses a tile for whichever good now
  // stands there.
  return (
    <GHScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {data.map((good, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: goods may repeat
        <TouchableOpacity key={index} onPress={() => onPress?.(good)}>
          <StoreGood name={good.name} desc={good.desc} sku_pic={good.sku_pic} />
        </TouchableOpacity>
      ))}
    </GHScrollView>
  );
}

const styles = CStyleSheet.create({
  strip: { columnGap: 8, paddingHorizontal: 12 },
  good: { width: 72, marginTop: 12 },
  picture: { width: 72, height: 72, borderRadius: '$borderRadius_m' },
  name: { marginTop: 4, fontSize: '$font_size_hint', color: '$text_color' },
  desc: { marginTop: 2, fontSize: '$font_size_tag', color: '$supplementary_colorThree' },
});
