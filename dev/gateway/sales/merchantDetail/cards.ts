/*
 * Feeds the offer cards of a merchant's detail page: recommended goods, coupons and activities.
 * The recommendations depend on the merchant, which companyOf finds in the run, while coupons and
 * activities are fixed lists and the same for everyone.
 */
import { offerOperations } from '#/features/sales/merchantDetail/cards/operations';
import { goods, goodsCategories } from '#dev/samples/goods';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { mainTypesOf } from './descriptions';
import { companyOf } from './shared';

const coupons = [
  { full_value: 100, sub_value: 5, name: '蔬菜券', is_new: 1 },
  { full_value: 300, sub_value: 20, name: '粮油券' },
  { full_value: 500, sub_value: 45, name: '冻品券' },
  { full_value: 800, sub_value: 80, name: '全场券' },
].map(coupon => ({ ...coupon, end_date: '2026.12.31', plat_form: '商城和代下单可用' }));

const activities = [
  {
    activityType: 1,
    activityTag: '满减',
    activityName: '粮油满300减20',
    rule: '活动商品满300元减20元，每单一次。',
  },
  {
    activityType: 1,
    activityTag: '满减',
    activityName: '冻品满500减40',
    rule: '冷冻水产和肉类满500元减40元。',
  },
  { activityType: 2, activityTag: '特价', activityTagColor: '#FF9600', activityName: '鲜鸡蛋特价', rule: '' },
];

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(offerOperations, {
    getRecomendMenu: body => ({ is_show: 1, main_types: mainTypesOf(companyOf(companies, body)) }),
    getRecommondTop3Item(body) {
      // Goods are expected in threes, in the order of the categories: the third category starts at
      // 6. An unknown category gives -3, and the slice then comes out empty.
      const start =
        goodsCategories.findIndex(({ category_name_en }) => category_name_en === body.top_category_name_en) *
        3;
      // Merchants with an odd id get a fourth good, the first of the next three, so both lengths
      // can be seen.
      return goods
        .slice(start, start + 3 + (companyOf(companies, body).id % 2))
        .map(({ name, picture }, index) => ({
          sku_id: 9000 + start + index,
          sku_name: name,
          sku_img: picture,
        }));
    },
    queryCompanyCouponList({ couponStatus, pageNum, pageSize }) {
      // Status 0 has two coupons and other statuses have four.
      const list = Number(couponStatus) === 0 ? coupons.slice(0, 2) : coupons;
      // Pages count from 1: page 2 with a size of 3 shows the fourth coupon, while the total stays
      // 4.
      const shown = list.slice((pageNum - 1) * pageSize, pageNum * pageSize);
      return { list: shown.map(coupon_info => ({ coupon_info })), total: list.length };
    },
    getCompanyCoupon: () => ({ list: coupons.slice(0, 2).map(coupon_info => ({ coupon_info })) }),
    getCompanyAct: ({ activity_type }) => ({
      activity_tag: activities
        .filter(({ activityType }) => activity_type === undefined || activityType === Number(activity_type))
        .map(activity => ({ ...activity, activityStartTime: '2026.12.01', activityEndTime: '2026.12.31' })),
    }),
  });
