/*
 * Shows rows for goods with adjustable prices and rows for price requests. Both sample records are
 * built from the first priced product, so name and picture match between them. One boolean of
 * state opens and closes the first goods row.
 */
import { useState } from 'react';
import { SearchItem, SectionItem } from '#/features/sales/goods/priceAdjust/GoodsSection';
import { RequestRow } from '#/features/sales/goods/priceAdjust/RequestRow';
import { View } from '#/ui/common/primitives';
import { pricedGoods } from '#dev/samples/pricedGoods';
import { Sample } from './Sample';

/**
 * Runs when the module loads and needs at least one priced product.
 */
const [{ name, picture, units }] = pricedGoods;

/**
 * The range reads the first two units, so the product must have two or more; ssu_list then has an
 * entry for each unit.
 */
const goods = {
  sku_name: name,
  sku_img: picture,
  price_range: `${units[0].packagePrice} ~ ${units[1].packagePrice}`,
  ssu_list: units.map(({ ssu_id, packagePrice, unitPrice }) => ({
    ssu_id,
    total_price_desc: packagePrice,
    original_price_desc: unitPrice,
  })),
};

/**
 * The two asked prices fit together: ¥1.70 for one 斤 times 10 is ¥17.00. The original prices come
 * from the product's first unit.
 */
const request = {
  id: 1,
  adjust_status: '0',
  apply_time: '2026-12-20 10:30',
  company_name: '老张川菜馆',
  sku_name: name,
  sku_img: picture,
  apply_price_desc: '¥1.70/斤',
  apply_total_price_desc: '¥17.00/10斤',
  apply_count_desc: '采购3斤',
  original_price_desc: units[0].unitPrice,
  total_price_desc: units[0].packagePrice,
};

/** Goods whose price can be changed, and what was asked for. */
export default function BlocksPrices() {
  // Belongs to the first SectionItem. The second is held open by its prop, though pressing its
  // toggle still flips this value and so moves the first.
  const [isOpen, open] = useState(false);
  return (
    <>
      <Sample name="SectionItem, SearchItem">
        <View style={{ marginHorizontal: -12 }}>
          <SectionItem goods={goods} isOpen={isOpen} onToggle={() => open(!isOpen)} onAdjust={console.log} />
          <SectionItem goods={goods} isOpen onToggle={() => open(!isOpen)} onAdjust={console.log} />
          <SearchItem goods={goods} onAdjust={console.log} />
        </View>
      </Sample>
      <Sample name="RequestRow">
        <View style={{ marginHorizontal: -12 }}>
          <RequestRow request={request} />
          <RequestRow request={request} isTimed />
          <RequestRow request={request} hidesMerchant />
        </View>
      </Sample>
    </>
  );
}
