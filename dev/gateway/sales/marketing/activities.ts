/*
 * Answers the activity calls with samples: goods on sale, recharge gifts and the red-packet rain.
 * One coupon object is the base that the other coupons copy with a new value and threshold, and
 * the sample parameters reuse the activity the same way. The rain's dates are worked out from
 * today at each call.
 */
import dayjs from 'dayjs';
import { activityOperations } from '#/features/sales/marketing/activities/operations';
import { dayOfMonth } from '#dev/samples/dates';
import { goods } from '#dev/samples/goods';
import { type Handlers, salesAnswersTo } from '../../sample';

const MERCHANT = 800100;
const coupon = {
  sub_value: 20,
  full_value: 300,
  name: '粮油券',
  desc: '粮油类商品可用',
  account_date: dayOfMonth(1),
  begin_date: dayOfMonth(1),
  end_date: dayOfMonth(31),
  plat_form: '商城可用',
};
const activity = {
  activityId: 31,
  activityType: 1,
  activityTag: '满减',
  activityName: '粮油满300减20',
  activityStartTime: dayOfMonth(1),
  activityEndTime: dayOfMonth(31),
  rule: '活动商品满300元减20元，每单一次。',
  cont: { coupon: [coupon, { ...coupon, sub_value: 45, full_value: 500 }] },
};

/**
 * Writes a date as month/day of the Chinese lunar calendar, so the first day of the lunar year
 * comes out as 1/1.
 */
const lunar = new Intl.DateTimeFormat('en-u-ca-chinese', { month: 'numeric', day: 'numeric' });

/** The day before the next Spring Festival. */
function eve() {
  let day = dayjs();
  // Tomorrow is tested rather than today, so the walk stops one day short of the festival. On the
  // festival itself it runs on to next year's.
  while (lunar.format(day.add(1, 'day').toDate()) !== '1/1') day = day.add(1, 'day');
  return day;
}

export default (): Handlers =>
  salesAnswersTo(activityOperations, {
    getActivitySaleGoods: () => ({
      msg: '粮油、调味品',
      list: goods.slice(0, 6).map(({ name, picture, spec, price, unit }) => ({
        ssu_img: picture,
        ssu_name: name,
        ssu_format: spec,
        price,
        ssu_unit_name: unit,
      })),
    }),
    getChargeActDetail: () => ({
      money_field: [500, 1000, 2000, 5000],
      list: [
        { rule: '充值满1000元，送以下优惠券', coupon: [coupon] },
        { rule: '充值满5000元，送以下优惠券', coupon: [{ ...coupon, sub_value: 80, full_value: 800 }] },
        { rule: '其他金额不送券', coupon: [] },
      ],
    }),
    // The rain lasts from the eve to five days later: an eve on 16 February gives 2月16日-2月21日, and
    // the second round falls on that last day.
    getBonusAct: () => ({
      activityTime: `${eve().format('M月D日')}-${eve().add(5, 'day').format('M月D日')}`,
      rule: ['每场红包雨持续十分钟', '红包可在下单时抵扣', '每个商户每天最多领取三个红包'],
      list: [
        { activityName: '除夕红包雨', activityTime: eve().format('M月D日 20:00') },
        { activityName: '开工红包雨', activityTime: eve().add(5, 'day').format('M月D日 10:00') },
      ],
    }),
  });

export const sampleParams = {
  ViewActivityDetail: { companyId: MERCHANT, activity },
  ViewChargeActDetail: {
    companyId: MERCHANT,
    activity: { ...activity, activityType: 11, activityTag: '充值', activityName: '充值送券' },
  },
  ViewRedPacketRain: { companyId: MERCHANT },
};
