/*
 * Answers for the user's own page: its layout, rankings, violations, expenses, coupons and
 * figures. Most numbers are worked out on request, either by asking other operations through the
 * run with the user's body or by measuring the result of performanceOf, while layout and titles
 * are fixed. The figures are driven by one table whose entries carry their own measure. What a
 * user picks from it is kept in the closure by saveDiyQuota and decides what the two figure
 * operations return, and in which order.
 */
import { CouponStatus } from '#/features/sales/blocks/coupons/records';
import { leaderboardOperations } from '#/features/sales/competitions/leaderboard/operations';
import { couponOperations } from '#/features/sales/marketing/coupons/operations';
import type { CouponEntry } from '#/features/sales/marketing/coupons/shared/records';
import { feeOperations } from '#/features/sales/marketing/fees/operations';
import { mineOperations } from '#/features/sales/start/mine/operations';
import type { FigureGroup } from '#/features/sales/start/mine/records';
import { violationOperations } from '#/features/sales/teams/violations/operations';
import { daysAgo, periodOf } from '#dev/samples/dates';
import { budgetsOf } from '#dev/samples/expenses';
import { performanceOf } from '#dev/samples/performance';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

/**
 * Each measure gets the whole result of performanceOf, so a new figure over the same data needs
 * just an entry in the table.
 */
type Work = ReturnType<typeof performanceOf>;

interface SampleFigure {
  name: string;
  measure: (work: Work) => number;
  link?: string;
}

/**
 * The keys are sent out as names and come back when a choice is saved, so they serve as ids on
 * both sides. Their order matters as well: the first three figures of a group are shown until the
 * user chooses.
 */
const groups: Record<
  string,
  { name: string; icon: string; link: string; figures: Record<string, SampleFigure> }
> = {
  user_company_quota_config_value: {
    name: '商户',
    icon: 'icon/mine_store',
    link: '',
    figures: {
      company_new: {
        name: '新开商户',
        measure: ({ opened }) => opened.length,
        link: 'V-IRE/StoreHistory?data_type=1',
      },
      company_resur: {
        name: '复活商户',
        measure: ({ back }) => back.length,
        link: 'V-IRE/StoreHistory?data_type=2',
      },
      company_active: {
        name: '活跃商户',
        measure: ({ active }) => active.length,
        link: 'V-IRE/StoreHistory?data_type=3',
      },
      company_lost: { name: '流失商户', measure: ({ lost }) => lost.length, link: 'V-IRE/ViewStoreLost' },
    },
  },
  user_order_quota_config_value: {
    name: '订单',
    icon: 'icon/mine_order',
    link: 'V-IRE/ViewCompass',
    figures: {
      order_amount: { name: '下单金额', measure: ({ amount }) => amount, link: 'V-IRE/ViewCompass' },
      order_average: { name: '客单价', measure: ({ averageOrder }) => averageOrder },
      order_count: { name: '订单数', measure: ({ orders }) => orders.length },
    },
  },
  user_visit_quota_config_value: {
    name: '拜访',
    icon: 'icon/mine_visit',
    link: 'V-IRE/VisitHistory',
    figures: {
      visit_count: { name: '拜访数', measure: ({ onSite }) => onSite.length, link: 'V-IRE/VisitHistory' },
      visit_valid: { name: '有效拜访', measure: ({ valid }) => valid.length },
      visit_phone: { name: '电话拜访', measure: ({ calls }) => calls.length },
    },
  },
};

/** The figures of a running week or month don't count today yet. */
const delayed = [1, 3];

/** The rankings that "Mine" tells the user's place in: the figure, its period, and what that is called. */
const places = [
  { ranking_id: 1, time_dim: 1, name_cn: '成交额榜', period: '今日' },
  { ranking_id: 2, time_dim: 3, name_cn: '新开商户榜', period: '本月' },
];

/**
 * Used for the choosing screen alone. The figures with values in getPersonCenterQuotaData go out
 * under other field names, so the two can't share this.
 */
const figure = (quota_itme_en_name: string, quota_itme_ch_name: string) => ({
  quota_itme_en_name,
  quota_itme_ch_name,
});

const rankFigures = [
  { name: '有效SKU', name_en: 'valid_sku' },
  { name: '下单金额', name_en: 'amount' },
];
/**
 * Both periods hold the same array of figures, and both titles below hold this same array of
 * periods, so a change to one shows up everywhere it is used.
 */
const rankPeriods = [
  { name: '本周', name_key: 'the_week', list: rankFigures },
  { name: '本月', name_key: 'the_month', list: rankFigures },
];
const rankTitles = [
  { name: '全国', name_en: 'whole_country', list: rankPeriods },
  { name: '大区', name_en: 'region', list: rankPeriods },
];

export default (run: SampleRun): Handlers => {
  /** What each user has chosen to see of a group. */
  const chosen = new Map<string, string[]>();
  // The default applies when nothing has been saved; a saved empty list stays empty. Saved names
  // must be keys of the group's figures, because they are looked up without a check.
  const namesOf = (user: number, group: string) =>
    chosen.get(`${user} ${group}`) ?? Object.keys(groups[group].figures).slice(0, 3);

  return salesAnswersTo(mineOperations, {
    userCenterLayout: () => ({
      process_manage: { is_show: 1, title: '我的考核' },
      salary_money_bd: { is_show: 1 },
      income_visu: { is_show: 1 },
      break_rule_punish: { is_show: 1, title: '违规处罚' },
      command_entry: { is_show: 1, title: '指挥系统', desc_info: '区域作战地图' },
      expenses: { is_show: 1, title: '营销费用' },
    }),
    async rankingEntry(body, person) {
      // The boards are asked for together, and Promise.all returns them in the order of places, so
      // an index finds the matching board below. Each place is spread after the body so that its
      // ranking and period win.
      const boards = await Promise.all(
        places.map(place => run.ask(leaderboardOperations, 'rankingList', { ...body, ...place }, person)),
      );
      // A user without a place on a board gets an empty subtitle, while the entry and its top
      // three are still sent.
      return {
        entry_is_show: true,
        entry_list: places.map(({ ranking_id, name_cn, period }, index) => ({
          id: ranking_id,
          name_cn,
          sub_name: boards[index].self ? `${period}排名第${boards[index].self?.rank_no}名` : '',
          icon: 'icon/icon_rank',
          top3_list: boards[index].top_3_list,
        })),
      };
    },
    showRank: () => ({ rank_is_show: true }),
    getRankList: () => ({ data: { titles: rankTitles } }),
    async getPersonCenterData(body, person) {
      // The type parameter ties each answer to the operation's name. One large page is asked for
      // because the violations are counted here and a shorter page would give too low a count.
      const ask = <Name extends keyof typeof violationOperations>(name: Name) =>
        run.ask(violationOperations, name, { ...body, curr_page: 1, page_size: 1000 }, person);
      const { list = [] } = await ask('getViolationList');
      const { punish_level: levels = [] } = await ask('getPunishLevel');
      // Violations are matched to levels by name. A level that no violation has is still listed,
      // with 0.
      return {
        quota_list: levels.map(({ punish_level_name }) => ({
          name: punish_level_name,
          value: list.filter(violation => violation.punish_level_name === punish_level_name).length,
        })),
        desc: await ask('getPubishMessage'),
      };
    },
    async getUserExpenses(body, person) {
      // The two answers are taken apart by position, so the order of the names in the array must
      // match adjust and coupon.
      const [adjust, coupon] = await Promise.all(
        ['adjust', 'coupon'].map(expenses_type =>
          run.ask(feeOperations, 'getCurrMoney', { ...body, expenses_type }, person),
        ),
      );
      // The used amounts are turned into numbers before adding, since adding texts would join
      // them: "12.50" and "3.00" give "15.50".
      return {
        click_url: 'V-IRE/ViewMyFundUse',
        expenses_quota: [
          { title: '调价剩余(元)', value: adjust.remaind_money },
          { title: '优惠券剩余(元)', value: coupon.remaind_money },
          {
            title: '本月已用(元)',
            value: (Number(adjust.used_money) + Number(coupon.used_money)).toFixed(2),
          },
        ],
      };
    },
    async getCouponReview(body, person) {
      // Fetches the coupons of one status in a single page, because they are summed and counted
      // here. Object.values makes a plain list of the answer's entries.
      const couponsOf = async (couponStatus: number) => {
        const query = { ...body, couponStatus, pageNum: 1, pageSize: 1000 };
        return Object.values(
          await run.ask(couponOperations, 'getSaleCoupon', query, person),
        ) as CouponEntry[];
      };
      // Starts from 0, so a month without coupons is worth 0 rather than failing in reduce.
      const worth = (coupons: CouponEntry[]) =>
        coupons.reduce((sum, { coupon_info }) => sum + Number(coupon_info?.sub_value), 0);
      const [sent, used] = [await couponsOf(CouponStatus.sent), await couponsOf(CouponStatus.used)];
      // The budget covers all the sellers the request is about, and a day's share is set at a
      // tenth of it: 5000 for the month gives 500 for today.
      const budget = budgetsOf(sellersFor(body, person)).coupon;
      // Dates are compared as text, so account_date has to be in the format that daysAgo gives.
      const today = sent.filter(({ coupon_info }) => coupon_info?.account_date === daysAgo(0));
      return {
        cycle_type: '本月',
        today_send_price: worth(today),
        today_send_number: today.length,
        today_full_price: budget / 10,
        tmonth_full_price: budget,
        tmonth_send_price: worth(sent),
        tmonth_send_number: sent.length,
        tmonth_used_price: worth(used),
        tmonth_used_number: used.length,
      };
    },

    getPersonCenterQuotaData(body, person) {
      const [from, to] = periodOf(body.date_type);
      // Moves just the end of the period. The conversion lets a date_type sent as text match too,
      // and subtract returns a new date, leaving the given one unchanged.
      const end = delayed.includes(Number(body.date_type)) ? to.subtract(1, 'day') : to;
      const team = performanceOf(run, sellersFor(body, person), from, end);
      // A manager's history has the visits that he made himself.
      const { onSite, valid, calls } = performanceOf(run, sellersFor({}, person), from, end);
      // The order of the spread matters: the person's own visits must replace those of the team,
      // while merchants and orders stay the team's.
      const work = { ...team, onSite, valid, calls };
      // Groups keep the order of the table, while the figures within each follow the user's
      // choice.
      return Object.entries(groups).map(
        ([group, { name, icon, link, figures }]): FigureGroup => ({
          group_en_name: group,
          group_name: name,
          icon,
          more_name: '查看更多',
          more_click_url: link,
          quota_list: namesOf(person.sales_id, group).map(figure => ({
            quota_item_en_name: figure,
            quota_item_ch_name: figures[figure].name,
            quota_itme_value: figures[figure].measure(work),
            click_url: figures[figure].link,
          })),
        }),
      );
    },
    getDiyQuota: (_, { sales_id }) =>
      Object.entries(groups).map(([group, { name: group_name, figures: all }]) => {
        // The chosen figures keep the user's order and the rest keep the table's. By default the
        // merchant group offers company_lost as the one left over, and the order group offers
        // none.
        const own = namesOf(sales_id, group);
        const others = Object.keys(all).filter(name => !own.includes(name));
        const listOf = (names: string[]) => names.map(name => figure(name, all[name].name));
        return {
          group_en_name: group,
          group_name,
          quota_list: [
            { name: '已选指标', desc: '按住拖动可调整顺序', itme_list: listOf(own) },
            { name: '可选指标', itme_list: listOf(others) },
          ],
        };
      }),
    saveDiyQuota({ quota_data }, { sales_id }) {
      // Each object maps groups to names, so [{a: [x]}, {b: [y]}] becomes the pairs a with [x] and
      // b with [y]. A pair replaces the group's whole list, order included; groups that weren't
      // sent keep their earlier choice.
      for (const [group, names] of (quota_data as object[]).flatMap(Object.entries))
        chosen.set(`${sales_id} ${group}`, names);
      return {};
    },

    getHeadImgList: () =>
      ['稳重', '活泼', '专业', '亲切', '果断', '细心'].map((title, index) => ({
        title,
        imgUrl: `icon/avatar_${index}`,
      })),
    // Refuses an empty choice; any other gets the message back.
    setUserHeadImg({ head_img }) {
      if (!head_img) throw new Refusal('请选择头像');
      return '头像设置成功';
    },
  });
};
