/*
 * Draws one sample product in each listed kind of goods list, followed by recommendations, a
 * feedback form and coupons. The product record is rebuilt on every render from a sample good and
 * the chosen pack size, and the same record goes to all of the product rows. A press on a status
 * button therefore changes that one choice and shows in every row at once. The feedback form keeps
 * its own state, and the coupon data is fixed.
 */
import { useState } from 'react';
import { CouponStrip } from '#/features/sales/blocks/coupons/CouponStrip';
import { CouponTicket } from '#/features/sales/blocks/coupons/CouponTicket';
import { CouponStatus } from '#/features/sales/blocks/coupons/records';
import { ProductItem } from '#/features/sales/blocks/goods/ProductItem';
import { RecommendItem, Subtitle } from '#/features/sales/blocks/goods/RecommendItem';
import type { GoodsListType } from '#/features/sales/blocks/goods/SSUItem';
import { FeedbackForm } from '#/features/sales/goods/goodsFeedback/FeedbackForm';
import { View } from '#/ui/common/primitives';
import { goods } from '#dev/samples/goods';
import { PageSample, type SamplePageProps } from './PageSample';
import { Sample } from './Sample';

/**
 * The order here is the order on the page, and each entry also becomes the React key of its
 * sample, so none may appear twice. The annotation rejects a misspelt type, but it does not demand
 * that all types are listed.
 */
const types: GoodsListType[] = [
  'recommend',
  'collect',
  'similar',
  'search_report',
  'store_report',
  'stateless',
];

/**
 * Takes the second sample good while the module loads, so fewer than two entries would make the
 * import throw.
 */
const { name, picture, unit, price } = goods[1];
/**
 * total_price_desc carries the count with its unit, not a sum of money; the money is in
 * original_price_desc. With a price of 50, prices(4) gives 4 followed by the unit in the first and
 * ￥200 in the second.
 */
const prices = (count: number) => ({
  total_price_desc: `${count}${unit}`,
  original_price_desc: `￥${price * count}`,
});

/**
 * Shared by the three tickets at the end, so the differences between them come from their status
 * and flags alone.
 */
const coupon = {
  name: '粮油券',
  full_value: 500,
  sub_value: 30,
  account_date: '2026.12.01',
  begin_date: '2026.12.01',
  end_date: '2026.12.31',
  desc: '粮油类商品可用',
};

function Feedback({ close }: SamplePageProps) {
  // The empty string stands for no choice yet. isComplete compares with it strictly, so a numeric
  // value, even 0, would count as chosen. The remark is optional: it sets hasInput but does not
  // hold back submission.
  const [problem, choose] = useState<string | number>('');
  const [words, type] = useState('');
  return (
    <FeedbackForm
      title="配送反馈"
      subtitle="您的反馈会在24小时内处理"
      closes
      hasInput={words !== ''}
      isComplete={problem !== ''}
      onSubmit={async () => close()}
      problems={{ options: [{ label: '送晚了', value: 1 }], value: problem, onChange: choose }}
      remark={{ title: '备注', placeholder: '晚了多久', value: words, onChange: type }}
    />
  );
}

/** Goods as each kind of list shows them, and what makes them cheaper. */
export default function BlocksGoods() {
  // undefined means that no pack is chosen. It must be told apart from 0, the position of the
  // first pack, so the code compares with undefined and does not test for truthiness.
  const [chosen, choose] = useState<number>();
  // Makes a pack of one and a pack of four. select is derived from chosen on each render, so at
  // most one pack is selected and no second copy of that state can drift. The pack of four costs
  // four times the unit price.
  const ssu_list = [1, 4].map((count, index) => ({
    ...prices(count),
    ssu_name: `${name}（${count}${unit}装）`,
    ssu_fp: count,
    ssu_unit_name: unit,
    price: price * count,
    select: index === chosen,
  }));
  // The recommendation flag follows the choice: 0 while nothing is chosen and 1 as soon as a pack
  // is.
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
  // The status button works as a toggle. With pack 1 chosen, a press on pack 1 sets undefined, and
  // a press on pack 0 moves the choice there.
  const products = types.map(type => (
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
  // An array is returned instead of a fragment, so React needs a key on each element, including
  // those written out by hand. Those keys must also differ from the type names that the products
  // use.
  return [
    ...products,
    <Sample key="recommended" name="Subtitle, RecommendItem">
      <View style={{ flexDirection: 'row', gap: 24 }}>
        <Subtitle title="常购" subtitle="近30天" important onPress={() => console.log('tab')} />
        <Subtitle title="新品" onPress={() => console.log('tab')} />
      </View>
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <RecommendItem data={item} onPress={() => console.log('goods')} />
        <RecommendItem data={item} imageSize={64} isNew={false} />
      </View>
    </Sample>,
    <PageSample key="feedback" name="FeedbackForm" page={Feedback} />,
    <Sample key="couponStrip" name="CouponStrip">
      <CouponStrip
        coupons={['鸡蛋优惠券', '粮油优惠券'].map(name => ({
          worth: 15,
          name,
          condition: '满100可用',
          period: '2天后过期',
        }))}
        onChoose={place => console.log('coupon', place)}
      />
    </Sample>,
    <Sample key="coupon" name="CouponTicket">
      <CouponTicket coupon={coupon} status={CouponStatus.received} />
      <CouponTicket coupon={coupon} status={CouponStatus.expired} canOpen={false} />
      <CouponTicket coupon={coupon} status={CouponStatus.used} showDate={false} showSendDate={false} />
    </Sample>,
  ];
}
