/*
 * Answers the sales app's questions about coupons and promotions from fixed samples. Each coupon
 * query cuts its list from the same four coupons according to the requested state and passes it to
 * pageOf, while promotions are picked by type and all get the same period. Nothing is stored, so
 * no request changes the answer to another.
 */
import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import { couponOperations } from '#/features/sales/coupons/operations';
import { type Handlers, pageOf, salesAnswersTo } from '../sample';

const MERCHANT = 800100;
export const sampleParams = {
  ViewActivityList: { companyId: MERCHANT, index: 1 },
  ViewCouponList: { companyId: MERCHANT },
};

const samples: CouponRecord[] = [
  { full_value: 100, sub_value: 5, name: '蔬菜券', is_new: 1, desc: '蔬菜类商品满100元可用' },
  { full_value: 300, sub_value: 20, name: '粮油券', desc: '粮油类商品满300元可用' },
  { full_value: 500, sub_value: 45, name: '冻品券', desc: '冷冻水产和肉类满500元可用' },
  { full_value: 800, sub_value: 80, name: '全场券', desc: '除烟酒外的所有商品可用' },
].map(coupon => ({
  ...coupon,
  account_date: '2026.12.01',
  begin_date: '2026.12.01',
  end_date: '2026.12.31',
  plat_form: '商城和代下单可用',
}));

/** How many of them a merchant has in each state. */
const counts: Record<number, number> = { [-999]: 4, 0: 2, 1: 3, [-1]: 1 };

const activities = [
  {
    activityId: 31,
    activityType: 1,
    activityTag: '满减',
    activityName: '粮油满300减20',
    rule: '活动商品满300元减20元，每单一次。',
  },
  {
    activityId: 32,
    activityType: 1,
    activityTag: '满减',
    activityName: '冻品满500减40',
    rule: '冷冻水产和肉类满500元减40元。',
  },
  {
    activityId: 33,
    activityType: 2,
    activityTag: '特价',
    activityTagColor: '#FF9600',
    activityName: '鲜鸡蛋特价',
    rule: '',
  },
];

export default (): Handlers => {
  // The state only sets how many coupons are taken from the front, so 0 gives the first two and -1
  // the first alone. A state without an entry gives slice no end, and all four come back.
  const couponsOf = (status: unknown) =>
    samples.slice(0, counts[Number(status)]).map(coupon_info => ({ coupon_info }));
  return salesAnswersTo(couponOperations, {
    queryCompanyCouponList(body) {
      const list = couponsOf(body.couponStatus);
      // The total is counted before paging, so it stays the same on every page.
      return { list: pageOf(list, body), total: list.length };
    },
    getCompanyCoupon: body => pageOf(couponsOf(body.couponStatus), body),
    getSaleCoupon: body => ({ ...pageOf(couponsOf(body.couponStatus), body) }),
    checkCouponAuth: () => ({
      is_coupon_user: 1,
      is_preferential: 1,
      company_risk: 0,
      company_real_check: { status: 1, status_name: '已认证', customer_phone: '4000800100' },
    }),
    // A type sent as text still matches because it is converted first. Type 1 gives activities 31
    // and 32, and without a type all three pass.
    getCompanyAct: ({ activity_type }) => ({
      activity_tag: activities
        .filter(({ activityType }) => activity_type === undefined || activityType === Number(activity_type))
        .map(activity => ({ ...activity, activityStartTime: '2026.12.01', activityEndTime: '2026.12.31' })),
    }),
  });
};
