/*
 * Lays out the parts of a merchant's detail pages one under another, each with fixed sample data
 * and handlers that mostly just log. The larger records stand above the component as constants,
 * while short ones are written inline. Several parts are drawn twice with different props, so that
 * their variants can be compared side by side. The only state is whether the bottom modal is open.
 */
import { useState } from 'react';
import { SmallTag } from '#/features/sales/blocks/SmallTag';
import { HistoryItem, TimeLineHeader } from '#/features/sales/goods/goodsRecommend/RecommendHistory';
import { Service, ServiceHeader } from '#/features/sales/merchants/merchantDetail/cards/Service';
import { ExtTip } from '#/features/sales/merchants/merchantDetail/oldPage/ExtTip';
import { KeyPointRecommend } from '#/features/sales/merchants/merchantDetail/oldPage/KeyPointRecommend';
import { MulTags } from '#/features/sales/merchants/merchantDetail/oldPage/MulTags';
import { StoreDetailTaskItem } from '#/features/sales/merchants/merchantDetail/oldPage/StoreDetailTaskItem';
import { ContactList } from '#/features/sales/merchants/merchantDetail/shared/ContactList';
import {
  CouponItem,
  SaleActItem,
  SetMeal,
  StageActItem,
} from '#/features/sales/merchants/merchantDetail/shared/OfferCards';
import { OrderItem } from '#/features/sales/merchants/merchantDetail/shared/OrderItem';
import { BottomModal } from '#/features/sales/merchants/merchantDetail/stewards/BottomModal';
import { CompanyCard } from '#/features/sales/merchants/merchantDetail/stewards/CompanyCard';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { goods } from '#dev/samples/goods';
import { Sample } from './Sample';

/**
 * The later visit, 11:27, comes before the one at 09:10. Entries carry only a time of day; the day
 * is given once to Service as its date.
 */
const services = [
  { time: '11:27', person: '赵敏', role: '销售', way: '到店', purpose: '拜访了' },
  { time: '09:10', person: '王建国', role: '司机', way: '到店', purpose: '送货' },
];

/**
 * The whole contact is handed to onPressContact, which picks the name out of it for the log.
 */
const contacts = [
  { name: '张建国', phone: '13900021111' },
  { name: '李桂芳', phone: '13900022222' },
];
/**
 * Drawn by two OrderItems, the second with showAfterSale off, so a change here shows in both. The
 * name and picture come from the first sample product, which is read when the module loads: an
 * empty goods array would throw before anything is drawn. The figures agree with one another: a
 * price of 1.8 and an order_count of 3 give the order_amount of 5.4.
 */
const order = {
  order_date: '2026-12-24 08:30',
  order_amount: 5.4,
  orderDetail: {
    order_item: [
      { sku_name: goods[0].name, item_pic: goods[0].picture, ssu: [{ price: 1.8, format: '斤' }] },
    ],
    is_lock_goods: 1,
    status: '配送中',
    order_count: 3,
  },
};

/**
 * Shared by both SaleActItem samples. Its name and rule speak of 20 off from 300, and the coupon
 * placed inside the second card repeats those numbers as sub_value 20 and full_value 300; change
 * them together. The start and end are ready display strings with dots, not dates to be parsed.
 */
const activity = {
  activityTag: '满减',
  activityName: '粮油满300减20',
  activityStartTime: '2026.12.01',
  activityEndTime: '2026.12.31',
  rule: '活动商品满300元减20元，每单一次；同一商户每天最多参加三次，退货后不再享受减免。',
};

/** What is told of a merchant: how he is served, what is to be done, and what he was offered. */
export default function BlocksMerchant() {
  // The modal does not keep its own visibility. The touchable sets this to true, and the modal
  // reports changes through the same setter, so onVisibleChange has to pass the new boolean for it
  // to close.
  const [isShown, show] = useState(false);
  // Some samples leave data out on purpose of showing the optional props: StoreDetailTaskItem is
  // also given an empty info and no onPress, and KeyPointRecommend takes plain text once and an
  // element once. HistoryItem receives at most five pictures, fewer if there are fewer sample
  // goods. The negative margin of 12 lets the last sample reach 12 further out on both sides than
  // its neighbours.
  return (
    <>
      <Sample name="ServiceHeader, Service">
        <ServiceHeader title="服务记录" subTitle1="计划" subTitle2="完成" />
        <Service date="11-28" services={services} />
      </Sample>
      <Sample name="ExtTip">
        <View style={{ height: 48 }}>
          <ExtTip info={{ comp_status: -3 }} onClick={() => console.log('status')} />
        </View>
      </Sample>
      <Sample name="MulTags">
        <MulTags
          info={{
            certify_status: 0,
            is_fast_quaylo: 1,
            is_fast_quaylo_confirm: 1,
            is_erp: 1,
            allow_assign: 0,
            grade_id: 3,
            gradeName: '黄金',
            comp_status: -3,
          }}
          onClick={() => console.log('tags')}
        />
      </Sample>
      <Sample name="KeyPointRecommend">
        <KeyPointRecommend content="重点商品推荐" onPress={() => console.log('goods')} />
        <KeyPointRecommend content={<SmallTag text="新" ground={colors.red} />} />
      </Sample>
      <Sample name="ContactList">
        <ContactList contacts={contacts} onPressContact={({ name }) => console.log(name)} />
      </Sample>
      <Sample name="OrderItem">
        <OrderItem item={order} />
        <OrderItem item={order} showAfterSale={false} />
      </Sample>
      <Sample name="BottomModal">
        <TouchableOpacity onPress={() => show(true)}>
          <Text>open</Text>
        </TouchableOpacity>
        <BottomModal
          isModalVisible={isShown}
          onVisibleChange={show}
          header={{ type: 'common', title: '服务管家' }}
          modalDom={
            <CompanyCard info={{ company_id: 800100, company_name: '老张川菜馆', address: '望京西路0号' }} />
          }
        />
      </Sample>
      <Sample name="StoreDetailTaskItem">
        <StoreDetailTaskItem
          info={{
            name: '商品预警',
            state: '待处理',
            stateDes: '连续三天未下单',
            time: '12-24',
            applyName: '孙海涛',
          }}
          onPress={() => console.log('task')}
        />
        <StoreDetailTaskItem info={{}} />
      </Sample>
      <Sample name="SaleActItem">
        <SaleActItem
          activity={activity}
          goods="粮油、调味品"
          numberOfLines={1}
          showRight
          onPress={() => console.log('act')}
        />
        <SaleActItem activity={activity} shadow={false}>
          <CouponItem isOutlined coupon={{ sub_value: 20, full_value: 300, name: '粮油券', is_new: 1 }} />
        </SaleActItem>
      </Sample>
      <Sample name="StageActItem, SetMeal">
        <StageActItem typeName="阶" title="阶梯满减" content="满1000减80，满2000减200" />
        <SetMeal price={128.5} originPrice={150} />
      </Sample>
      <Sample name="TimeLineHeader, HistoryItem">
        <View style={{ marginHorizontal: -12 }}>
          <TimeLineHeader name="老张川菜馆" recommendedAt="2026-12-20 12:21" seenAt="2026-12-22 18:45" />
          <HistoryItem
            date="2026-12-20"
            pictures={goods.slice(0, 5).map(({ picture }) => picture)}
            onLook={() => console.log('seen')}
          />
        </View>
      </Sample>
    </>
  );
}
