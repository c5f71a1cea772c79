import { useState } from 'react';
import { View } from '#/common-components/primitives';
import { ProductItem } from '#/features/sales/blocks/goods/ProductItem';
import type { GoodsListType } from '#/features/sales/blocks/goods/SSUItem';
import { goods } from '#dev/samples/goods';
import { Sample } from './Sample';

const types: GoodsListType[] = [
  'recommend',
  'collect',
  'similar',
  'search_report',
  'store_report',
  'stateless',
];

const { name, picture, unit, price } = goods[1];
const prices = (count: number) => ({
  total_price_desc: `${count}${unit}`,
  original_price_desc: `￥${price * count}`,
});

/** Goods as each kind of list shows them. */
export default function BlocksGoods() {
  const [chosen, choose] = useState<number>();
  const ssu_list = [1, 4].map((count, index) => ({
    ...prices(count),
    ssu_name: `${name}（${count}${unit}装）`,
    ssu_fp: count,
    ssu_unit_name: unit,
    price: price * count,
    select: index === chosen,
  }));
  const item = {
    ...prices(1),
    sku_name: name,
    ssu_name: name,
    sku_img: picture,
    ssu_list,
    coupons: [{ patters: ['满500减30'] }],
    tags: ['次日达'],
    is_sale_recommond: chosen === undefined ? 0 : 1,
    recommond_source: '粮油-食用油',
  };
  return types.map(type => (
    <Sample key={type} name={`ProductItem, ${type}`}>
      <View style={{ marginHorizontal: -12 }}>
        <ProductItem
          type={type}
          data={item}
          showLine
          onPress={() => console.log('goods')}
          onStatusButtonPress={index => choose(index === chosen ? undefined : index)}
          onInaccuratePress={() => console.log('inaccurate')}
        />
      </View>
    </Sample>
  ));
}
