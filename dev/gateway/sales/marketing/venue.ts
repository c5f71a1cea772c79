/*
 * Fills the marketing venue with sample scenes and the member coupon packs. Goods lines, packs and
 * the task are built once when the module loads, and the handlers share them: the packs appear in
 * the poster, in the list and as the source for the detail. The sample parameters use the first
 * pack's id and the same task, so those pages open on data the handlers know.
 */
import { venueOperations } from '#/features/sales/marketing/venue/operations';
import type { MemberPack, MemberTask } from '#/features/sales/marketing/venue/records';
import { dayOfMonth, daysAgo } from '#dev/samples/dates';
import { goods } from '#dev/samples/goods';
import { type Handlers, Refusal, salesAnswersTo } from '../../sample';

const MERCHANT = 800100;

/**
 * Three prices come from one: a good at 10 shows 10.00 as the original, 9.00 as the final and 9.50
 * as the sale price.
 */
const lines = goods.slice(0, 5).map(({ name, picture, unit, price }, index) => ({
  sku_id: 4100 + index,
  ssu_img: picture,
  ssu_name: name,
  ssu_format: unit,
  original_price_desc: `原价￥${price.toFixed(2)}`,
  total_price_desc: `到手价￥${(price * 0.9).toFixed(2)}`,
  tags: ['满100减10', '新客专享', '限时'],
  extra_info: { sale_price: (price * 0.95).toFixed(2) },
}));

/**
 * Ids run from 610 to 614, and prices from 9.9 against 30 up to 49.9 against 150.
 */
const packs: MemberPack[] = ['新店开业券包', '粮油囤货券包', '冻品券包', '月度畅购券包', '周末券包'].map(
  (name, index) => ({
    activityId: 610 + index,
    name,
    subtitle: '全场通用，烟酒除外',
    sellPrice: 10 * (index + 1) - 0.1,
    originPrice: 30 * (index + 1),
    couponNum: 3 + index,
  }),
);

/**
 * A negative number of days lies ahead. The first stage runs from 6 days ago to 3 days ahead, the
 * second from 4 to 13 days ahead, so the stages follow on without a gap and just the first is in
 * progress. The last stage has no reward_info, which covers the empty case.
 */
const task: MemberTask = {
  stage_list: ['第一阶段', '第二阶段', '第三阶段'].map((desc, index) => ({
    desc,
    status: index === 0 ? 1 : 2,
    statusDesc: index === 0 ? '进行中' : '未开始',
    activityTime: `${daysAgo(6 - 10 * index, 'YYYY.MM.DD')}至${daysAgo(-3 - 10 * index, 'YYYY.MM.DD')}`,
    reward: `奖励${20 * (index + 1)}元优惠券`,
    reward_info:
      index === 2 ? [] : [5, 10, 15].map(sub_value => ({ sub_value, date_tip: { value: '有效期7天' } })),
    goods_desc: '一级大豆油一桶',
    targetValue: 3000,
    curValue: index === 0 ? 1860 : 0,
    progressDesc: `${index === 0 ? 1860 : 0}/3000元`,
  })),
};

export default (): Handlers =>
  salesAnswersTo(venueOperations, {
    // Each coupon's threshold is twelve times its value, so 5 needs 60 and 80 needs 960.
    getPoster: () => ({
      scene_lock_price: {
        is_open: true,
        title: '保价购',
        activity_type: 2,
        list: lines,
        tip_list: ['活动期内买贵退差价', '每个商户每天限购三份'],
      },
      scene_market_activity: { is_open: true, title: '满减专场', activity_type: 1, list: lines.slice(2) },
      scene_coupon: {
        is_open: true,
        title: '领神券',
        list: [5, 20, 45, 80].map(sub_value => ({ sub_value, full_value: 12 * sub_value })),
        tip_list: ['优惠券不可叠加使用'],
        tip_name: '用券须知',
      },
      scene_vip: { is_open: true, title: '会员券包', list: packs },
      scene_vip_task: { is_open: true, title: '会员任务', list: [task] },
      scene_brand_activity: {
        is_open: true,
        title: '品牌日',
        tip_list: [`${dayOfMonth(28, 'M月D日')}：粮油品牌日全场九折`],
      },
    }),
    getVipCouponList: () => packs,
    getVipCouponDetail({ activity_id }) {
      // Both ids are compared as text, since the request may bring the id as a number or a string.
      const pack = packs.find(({ activityId }) => String(activityId) === String(activity_id));
      if (!pack) throw new Refusal('券包已下架');
      // The name alone depends on the pack; the three coupons are the same for each. Optional
      // fields are left undefined on some of them, so a page must cope without them.
      return {
        name: pack.name,
        limit: '每个商户限购1份',
        activityTime: `${dayOfMonth(1)}至${dayOfMonth(31)}`,
        list: Array.from({ length: 3 }, (_, index) => ({
          faceValue: `${10 * (index + 1)}元`,
          threshold: `满${100 * (index + 1)}可用`,
          typeName: ['满减券', '运费券', '品类券'][index],
          terminalLimit: index === 0 ? '商城和代下单可用' : undefined,
          validDate: '领取后7天内有效',
          couponNum: index + 1,
          detail: index === 1 ? undefined : '除烟酒外的所有商品可用',
        })),
      };
    },
  });

export const sampleParams = {
  ViewMainMeetingPlace: { companyId: MERCHANT },
  ViewVipTicketList: { companyId: MERCHANT },
  ViewVipTicketDetail: { companyId: MERCHANT, activityId: 610 },
  ViewVipTaskList: { list: task },
};
