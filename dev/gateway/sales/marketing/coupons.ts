/*
 * Plays the coupon backend for one sample run: a merchant's coupons, what salespeople have sent,
 * recharges, goods search and activities. Salespeople's figures come from the run's expenses,
 * narrowed to the sellers a request covers. Two calls write: createCoupon stores a coupon on the
 * company object, where couponsOf finds it later, and getPayInfoByRechargeId adds to the recharge
 * list that getPayListByBdId reads. That list lives as long as the handlers built here, while a
 * created coupon stays with the run's company.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { type CouponRecord, CouponStatus } from '#/features/sales/blocks/coupons/records';
import { couponOperations } from '#/features/sales/marketing/coupons/operations';
import type { RechargeRecord } from '#/features/sales/marketing/coupons/records';
import { dayOfMonth, daysAgo, periods } from '#dev/samples/dates';
import { budgetsOf, expensesOf } from '#dev/samples/expenses';
import { goods } from '#dev/samples/goods';
import { isOwn } from '#dev/samples/performance';
import type { Seller } from '#dev/samples/sellers';
import { type Handlers, pageOf, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from '../merchants/merchantDetail/shared';
import { sellersFor } from '../whose';

const MERCHANT = 800100;
export const sampleParams = {
  ViewActivityList: { companyId: MERCHANT, index: 1 },
  ViewCouponList: { companyId: MERCHANT },
  ViewCouponSend: { companyId: MERCHANT },
  ViewSearchProduct: { companyId: MERCHANT },
  SearchCouponGoods: { companyId: MERCHANT },
};

const samples: CouponRecord[] = [
  { full_value: 100, sub_value: 5, name: '蔬菜券', is_new: 1, desc: '蔬菜类商品满100元可用' },
  { full_value: 300, sub_value: 20, name: '粮油券', desc: '粮油类商品满300元可用' },
  { full_value: 500, sub_value: 45, name: '冻品券', desc: '冷冻水产和肉类满500元可用' },
  { full_value: 800, sub_value: 80, name: '全场券', desc: '除烟酒外的所有商品可用' },
].map(coupon => ({
  ...coupon,
  account_date: dayOfMonth(1),
  begin_date: dayOfMonth(1),
  end_date: dayOfMonth(31),
  plat_form: '商城和代下单可用',
}));

/** A coupon that was sent, with its days: a month, unless others were chosen. */
function recordOf({ coupon, date }: { coupon: CouponRecord; date: string }): CouponRecord {
  // Sent on 1 March, a coupon without days of its own runs until 31 March, because 30 days are
  // added.
  const day = dayjs(date);
  const [begin, end] = [day, day.add(30, 'day')].map(one => one.format('YYYY-MM-DD'));
  // The coupon is spread last so that its own days win over the month worked out here. Those made
  // by createCoupon bring a begin and an end but no account_date, which therefore stays the day of
  // sending.
  return { account_date: begin, begin_date: begin, end_date: end, ...coupon };
}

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
  {
    activityId: 34,
    activityType: 11,
    activityTag: '充值',
    activityName: '充值满1000送券',
    rule: '在线充值满1000元，次日发放优惠券。',
  },
];

/**
 * The order matters: getGoodsClassList makes its ids from each class's place in this object.
 */
const classes: Record<string, string[]> = {
  蔬菜: ['叶菜', '根茎', '菌菇'],
  粮油: ['大米', '面粉', '食用油'],
  肉禽蛋: ['猪肉', '牛羊肉', '禽类', '鲜蛋'],
  礼品卡: [],
};

export default (run: SampleRun): Handlers => {
  const { companies } = run;
  // Amounts grow by 2000 and times go back one day per row, so the list starts with the latest.
  // Level and payment type are blank on some rows, which lets a page show both cases.
  const recharges: RechargeRecord[] = companies.slice(0, 24).map(({ id, name }, index) => ({
    companyName: name,
    company_id: id,
    recharge_level_name: index % 3 === 0 ? '金卡' : '',
    trans_type_desc: index % 2 === 0 ? '微信支付' : '',
    pay_amount: 2000 * (index + 1),
    time: daysAgo(index + 1, 'YYYY-MM-DD 10:30'),
  }));
  // Status 0 puts the merchant's own coupons before the first two samples, so three of its own
  // make five rows. For a status that counts doesn't know, the end of the slice is undefined and
  // the four samples all come back.
  const couponsOf = (status: unknown, companyId?: unknown) =>
    [
      ...(Number(status) === 0
        ? (companyOf(companies, { company_id: companyId }).coupons ?? []).map(recordOf)
        : []),
      ...samples.slice(0, counts[Number(status)]),
    ].map(coupon_info => ({ coupon_info }));
  /** What salespeople have sent in some days, the latest first. */
  const sentBy = (sellers: Seller[], from: Dayjs, to: Dayjs) =>
    expensesOf(run, sellers, from, to)
      .coupon.sort((one, other) => other.date.localeCompare(one.date))
      .map(sent => ({ ...recordOf(sent), isUsed: sent.isUsed }));
  return salesAnswersTo(couponOperations, {
    // The total is counted before paging, so it stays the same from page to page.
    queryCompanyCouponList(body) {
      const list = couponsOf(body.couponStatus, body.companyId);
      return { list: pageOf(list, body), total: list.length };
    },
    getCompanyCoupon: body => pageOf(couponsOf(body.couponStatus, body.companyId), body),
    getSaleCoupon(body, person) {
      const status = Number(body.couponStatus);
      // Sent keeps every coupon of the month, used keeps those with isUsed true, and other
      // statuses keep the unused ones.
      const found = sentBy(sellersFor(body, person), ...periods.month()).filter(
        ({ isUsed }) => status === CouponStatus.sent || isUsed === (status === CouponStatus.used),
      );
      // Expired would otherwise show the unused coupons that the filter let through, so it is
      // emptied here. The isUsed flag serves the filter alone and is taken off the rows below.
      const all = status === CouponStatus.expired ? [] : found;
      return {
        ...pageOf(
          all.map(({ isUsed: _, ...coupon_info }) => ({ coupon_info })),
          body,
        ),
      };
    },
    checkCouponAuth: () => ({
      is_coupon_user: 1,
      is_preferential: 1,
      company_risk: 0,
      company_real_check: { status: 1, status_name: '已认证', customer_phone: '4000800100' },
    }),
    getCouponConfig: () => ({
      platform: [
        { key: 0, value: '全部' },
        { key: 1, value: '商城' },
        { key: 2, value: '代下单' },
      ],
      pay_way: [
        { key: 0, value: '不限' },
        { key: 1, value: '在线支付' },
      ],
    }),
    // A child's id is its parent's id times 100 plus its place: the second class has id 2 and
    // children 200, 201 and 202. A class without children gets undefined instead of an empty list.
    getGoodsClassList: () =>
      Object.entries(classes).map(([name, children], index) => ({
        id: index + 1,
        name,
        children:
          children.length > 0
            ? children.map((child, place) => ({
                id: (index + 1) * 100 + place,
                name: child,
                parent_id: index + 1,
              }))
            : undefined,
      })),
    // The index is taken from the whole goods list, not from the matches, so a product keeps its
    // ssu_id whatever the keyword. An empty keyword matches every product.
    searchProductNew: ({ keyword }) =>
      goods.flatMap(({ name, spec, price, picture }, index) =>
        name.includes(keyword)
          ? [{ ssu_id: 7000 + index, name, bi_name: name, format: spec, price, img: picture }]
          : [],
      ),
    createCoupon(form) {
      const company = companyOf(companies, { company_id: form.companyId });
      // The form counts its start in days from today, with 0 for today itself.
      const begin = dayjs().add(Number(form.deliveryedEffectDay), 'day');
      // The first day counts as a valid day, hence the minus one: a start on 11 May with 7 valid
      // days ends on 17 May.
      const coupon = {
        name: form.displayName,
        full_value: Number(form.thresholdMoney),
        sub_value: Number(form.value),
        desc: form.description,
        begin_date: begin.format('YYYY-MM-DD'),
        end_date: begin.add(Number(form.validDays) - 1, 'day').format('YYYY-MM-DD'),
      };
      // The new coupon goes first and carries its sending time, the shape recordOf expects. A
      // company that has no list yet gets one here.
      company.coupons = [{ date: dayjs().format('YYYY-MM-DD HH:mm'), coupon }, ...(company.coupons ?? [])];
      return { code: 1 };
    },
    getLeaderCalculate({ date, ...body }, person) {
      // The date arrives as year and month without a day, such as 202405, so 01 is added to make a
      // full date.
      const month = dayjs(`${date}01`);
      const sellers = sellersFor(body, person);
      const sent = sentBy(sellers, month, month.endOf('month'));
      const used = sent.filter(({ isUsed }) => isUsed);
      // The value may be held as text, and without Number the sum would join strings.
      const worth = (coupons: CouponRecord[]) =>
        coupons.reduce((sum, { sub_value }) => sum + Number(sub_value), 0);
      const budget = budgetsOf(sellers).coupon;
      // Rates are percentages of what was sent. With 20 and 80 sent and the 20 used, the price
      // rate is 20 and the number rate 50. When nothing was sent, dividing by 1 gives 0 instead of
      // NaN.
      return {
        tmonth_full_price: budget,
        tmonth_sub_price: budget - worth(sent),
        tmonth_send_price: worth(sent),
        tmonth_send_number: sent.length,
        tmonth_used_price: worth(used),
        tmonth_used_number: used.length,
        tmonth_price_rate: (100 * worth(used)) / (worth(sent) || 1),
        tmonth_number_rate: (100 * used.length) / (sent.length || 1),
      };
    },
    // The page number comes under another name here, so it is handed to pageOf as pageNum.
    getPayListByBdId({ page, ...body }, person) {
      const own = companies.filter(isOwn(sellersFor(body, person)));
      const found = recharges.filter(({ company_id }) => own.some(({ id }) => id === company_id));
      return { rechargList: pageOf(found, { pageNum: page }) };
    },
    getPayInfoByRechargeId({ pay_order_no, ...body }, person) {
      // A payment number needs at least six digits and nothing else; the number itself is not
      // looked up anywhere.
      if (!/^\d{6,}$/.test(pay_order_no)) throw new Refusal('没有找到该支付单');
      // The payment is booked on the first merchant that belongs to the sellers covered, and
      // refused if they have none.
      const [merchant] = companies.filter(isOwn(sellersFor(body, person)));
      if (!merchant) throw new Refusal('该支付单不属于您的商户');
      const { id, name } = merchant;
      // Added at the front because the list runs from the latest to the oldest, so it heads the
      // next getPayListByBdId answer.
      recharges.unshift({
        companyName: name,
        company_id: id,
        recharge_level_name: '金卡',
        trans_type_desc: '微信支付',
        pay_amount: 5000,
        time: dayjs().format('YYYY-MM-DD HH:mm'),
      });
      return {};
    },
    // Without a type the whole list is returned; type 1 gives the two 满减 activities.
    getCompanyAct: ({ activity_type }) => ({
      activity_tag: activities
        .filter(({ activityType }) => activity_type === undefined || activityType === Number(activity_type))
        .map(activity => ({
          ...activity,
          activityStartTime: dayOfMonth(1),
          activityEndTime: dayOfMonth(31),
        })),
    }),
  });
};
