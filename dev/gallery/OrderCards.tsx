/*
 * Renders the order and goods cards with made-up records, each covering several shapes of the same
 * data: with and without a picture, tags, prices as numbers or as strings. The records are module
 * constants, apart from the one that salesOrder builds for a given number of goods. Where a sample
 * needs a variant, it spreads a record and overrides a field, so the shared record stays
 * unchanged. Callbacks only log, and some cards get none.
 */
import { Text, View } from '#/ui/common/primitives';
import { Order } from '#/ui/sales/cards/Order/Order';
import { OrderDetail } from '#/ui/sales/cards/Order/OrderDetail';
import { OrderGood } from '#/ui/sales/cards/Order/OrderGood';
import { CommonGood, Saleitems } from '#/ui/sales/cards/SalesOrder/GoodCards';
import { AfterSaleGoodsItem, GoodItems } from '#/ui/sales/cards/SalesOrder/GoodItems';
import { OrderItem } from '#/ui/sales/cards/SalesOrder/OrderItem';
import { StoreInfo } from '#/ui/sales/cards/SalesOrder/StoreInfo';
import { Sample } from './Sample';

const picture = (name: string) => `/gateway/images/goods/${name}.png`;
/**
 * Shared by the order's tags and by the tags of the single good, so a change here shows in both
 * samples.
 */
const orange = { bg_color: '#FF5615', font_color: '#FFFFFF' };

/**
 * The position of a name matters: order picks the picture, tag and price for it by the same index.
 */
const names = [
  '胡萝卜（当季）约 5 斤装',
  '本地小白菜',
  '冷鲜鲈鱼 每日清晨现杀 去鳞去内脏',
  '非转基因大豆油',
  '面粉',
];
/**
 * The goods are put together by index from parallel lists. Index 2 gets the fish-simple picture,
 * the tag, the price 36.25 and the number x3. Index 1 has no picture, and the empty string in the
 * list of pictures only keeps the later ones in step. A sixth name would need a sixth picture and
 * price too, or it would get a path ending in undefined.png and no price.
 */
const order = {
  create_time: '2024-05-06 08:30',
  order_tags: [
    { name: '急', style: orange },
    { name: '保价购', style: { bg_color: '#30C790', font_color: '#FFFFFF' } },
  ],
  order_status: { text: '配送中' },
  supplier_name: '川蔬直供',
  delivery_name: '自营配送',
  order_item: names.map((name, index) => ({
    name,
    img: index === 1 ? undefined : picture(['carrot', '', 'fish-simple', 'drop', 'grains'][index]),
    format: '5斤/袋',
    tags: index === 2 ? { name: '冷链', style: { bg_color: '#3072F6', font_color: '#FFFFFF' } } : undefined,
    price: [12, '8.5', 36.25, 109.9, 42][index],
    num: `x${index + 1}`,
  })),
  order_amount: [
    { desc: '优惠', value: 12.5, color: '#FD615B' },
    { desc: '实付', value: '1208.60' },
  ],
};

/**
 * Amounts arrive as finished text, so they have to agree by hand: at 12 a bag, 3 bags ordered make
 * 36.00 and 2 received make 24.00. The missing bag is what the status speaks of. Note that tags is
 * a list on the good itself but a single object on the entry in extra.
 */
const good = {
  img: picture('carrot'),
  name: '胡萝卜（当季）约 5 斤装',
  format: '5斤/袋',
  tags: [{ name: '冷链', style: { border_color: '#3072F6', font_color: '#3072F6' } }],
  item_num: [
    { tag: { name: '订', style: orange }, text: '3袋，合计 ¥36.00' },
    { tag: { name: '收', style: orange }, text: '2袋，合计 ¥24.00', color: '#FD615B' },
  ],
  extra: [{ name: '本地小白菜', tags: { name: '赠', style: orange }, item_num: [{ text: '1把' }] }],
  status: { desc: '缺货', label: '已为您补发', jump_content: 'ViewReplenish' },
  supplier_name: '川蔬直供',
};

/**
 * One record feeds GoodItems, AfterSaleGoodsItem, CommonGood and Saleitems, so a field changed for
 * one of them changes the others' samples. Its texts tell one story: 3 bags reserved at 12 each
 * (36.00), 2 delivered (24.00), 1 short. The second GoodItems clears short_content to show the row
 * without the shortage.
 */
const line = {
  name: '胡萝卜（当季）约 5 斤装',
  pic: picture('carrot'),
  tags: [{ name: '冷链', color: '#3072F6' }],
  ssu: [
    { price: 12, format: '袋', num: 3 },
    { price: '2.4', format: '斤', num: 1.5 },
  ],
  reserve_format: '3袋 ¥36.00',
  format: '2袋 ¥24.00',
  short_content: '缺货1袋',
  replenish_order_info: { status: 150, status_name: '补发中' },
  markWarning: '质量预警',
  is_open_after_sale: 1,
  is_order_receive_goods: 1,
  is_has_power: 2,
  is_has_after_sale: 0,
};

// The names are looked up in the picture store, beside which the sample pictures lie.
const salesOrder = (count: number) => ({
  order_id: 240506001,
  order_date: '2024-05-06 08:30',
  order_status: count === 1 ? 2 : 30,
  order_amount: '1208.60',
  orderDetail: {
    status: count === 1 ? '待分拣' : '配送中',
    is_lock_goods: '1',
    order_item: ['carrot', 'fish-simple', 'grains', 'pepper', 'egg', 'drop', 'cookie']
      .slice(0, count)
      .map(name => ({
        sku_name: '胡萝卜（当季）约 5 斤装',
        item_pic: `../images/goods/${name}.png`,
        ssu: [{ price: 12, format: '袋' }],
      })),
    shortGoodCount: count - 1,
    order_count: count,
    aCLassPrice: 860.5,
    bCLassPrice: 348.1,
  },
});

/** Orders and their goods, as drivers and salespeople see them. */
export default function OrderCards() {
  // The counts 1, 3 and 7 go through salesOrder: 1 gives the waiting status and a shortGoodCount
  // of 0, while 3 and 7 give the delivery status with 2 and 6. Seven is also the length of its
  // picture list, so a higher count would no longer match the goods shown. The count serves as the
  // React key because the order_id is the same in all three. In OrderDetail, renderItemExtra gives
  // false for groups after the first, which React renders as nothing.
  return (
    <>
      <Sample name="Order">
        <Order data={order} onPress={() => console.log('order')} onPressFoldBtn={console.log} />
        <Order data={{ ...order, order_tags: undefined, order_item: order.order_item.slice(0, 1) }} />
      </Sample>
      <Sample name="OrderGood">
        <OrderGood
          data={good}
          btnName="申请售后"
          onPressStatus={console.log}
          OperationElement={<Text>¥ 24.00</Text>}
        />
        <OrderGood data={{ name: '一次性手套', format: '100只/盒' }} alignLeftWithoutImg />
      </Sample>
      <Sample name="OrderDetail">
        <View style={{ marginHorizontal: -12, paddingVertical: 12, backgroundColor: '$page_bg_color' }}>
          <OrderDetail
            data={[
              {
                title: '订单信息',
                detail: [
                  { title: '订单编号', value: '20240506083012345678', btn_type: 'clip' },
                  { title: '收货地址', value: '成都市高新区天府大道北段 1700 号环球中心 E3 区 1 楼后厨' },
                ],
              },
              {
                title: '费用明细',
                detail: [
                  { title: '商品', detail: [{ title: '商品总额', value: '¥ 1,221.10' }] },
                  { title: '优惠', detail: [{ title: '满减', value: '-¥ 12.50', value_color: '#FD615B' }] },
                ],
              },
            ]}
            renderItemExtra={(_, index) =>
              index === 0 && <Text style={{ color: '$primary_color' }}>物流</Text>
            }
            onPressBtn={console.log}
          />
        </View>
      </Sample>
      <Sample name="OrderItem, StoreInfo">
        <View
          style={{ gap: 8, marginHorizontal: -12, paddingVertical: 12, backgroundColor: '$page_bg_color' }}
        >
          <StoreInfo name="香满园餐馆（春熙路店）" id={1028836} phone="13800000000" />
          {[1, 3, 7].map(count => (
            <OrderItem key={count} item={salesOrder(count)} onPress={console.log} />
          ))}
        </View>
      </Sample>
      <Sample name="GoodItems, AfterSaleGoodsItem">
        <View style={{ backgroundColor: '#FFFFFF' }}>
          <GoodItems
            item={line}
            showImg
            showReserve
            isWhiteBar
            showQualityWarning
            showBottomLine
            onPress={console.log}
          />
          <GoodItems item={{ ...line, short_content: undefined }} showBottomLine />
          <AfterSaleGoodsItem item={line} />
        </View>
      </Sample>
      <Sample name="CommonGood, Saleitems">
        <CommonGood item={line} order showImg showReserve isWhiteBar showQualityWarning showBottomLine />
        <Saleitems item={line} showBottom onPress={console.log} />
      </Sample>
    </>
  );
}
