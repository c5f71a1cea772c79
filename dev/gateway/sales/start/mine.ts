import { mineOperations } from '#/features/sales/start/mine/operations';
import type { FigureGroup } from '#/features/sales/start/mine/records';
import { type Handlers, Refusal, salesAnswersTo } from '../../sample';

const figures: Record<string, [name: string, figures: Record<string, [name: string, link: string]>]> = {
  user_company_quota_config_value: [
    '商户',
    {
      company_new: ['新开商户', 'V-IRE/StoreHistory'],
      company_resur: ['复活商户', 'V-IRE/StoreHistory'],
      company_active: ['活跃商户', 'V-IRE/StoreHistory'],
      company_lost: ['流失商户', ''],
    },
  ],
  user_order_quota_config_value: [
    '订单',
    {
      order_amount: ['下单金额', 'V-IRE/ViewCompass'],
      order_average: ['客单价', 'V-IRE/ViewCompass'],
      order_count: ['订单数', 'V-IRE/ViewCompass'],
    },
  ],
  user_visit_quota_config_value: [
    '拜访',
    {
      visit_count: ['拜访数', 'V-IRE/VisitHistory'],
      visit_valid: ['有效拜访', 'V-IRE/VisitHistory'],
      visit_phone: ['电话拜访', ''],
    },
  ],
};

const figure = (quota_itme_en_name: string, quota_itme_ch_name: string) => ({
  quota_itme_en_name,
  quota_itme_ch_name,
});

const rankFigures = [
  { name: '有效SKU', name_en: 'valid_sku' },
  { name: '下单金额', name_en: 'amount' },
];
const rankPeriods = [
  { name: '本周', name_key: 'the_week', list: rankFigures },
  { name: '本月', name_key: 'the_month', list: rankFigures },
];
const rankTitles = [
  { name: '全国', name_en: 'whole_country', list: rankPeriods },
  { name: '大区', name_en: 'region', list: rankPeriods },
];

export default (): Handlers => {
  /** What each user has chosen to see of a group. */
  const chosen = new Map<string, string[]>();
  const namesOf = (user: number, group: string) =>
    chosen.get(`${user} ${group}`) ?? Object.keys(figures[group][1]).slice(0, 3);

  return salesAnswersTo(mineOperations, {
    userCenterLayout: () => ({
      process_manage: { is_show: 1, title: '我的考核' },
      salary_money_bd: { is_show: 1 },
      income_visu: { is_show: 1 },
      break_rule_punish: { is_show: 1, title: '违规处罚' },
      command_entry: { is_show: 1, title: '指挥系统', desc_info: '区域作战地图' },
      expenses: { is_show: 1, title: '营销费用' },
    }),
    rankingEntry: () => ({
      entry_is_show: true,
      entry_list: [
        { id: 1, name_cn: '成交额榜', sub_name: '今日排名第36名' },
        { id: 2, name_cn: '新开商户榜', sub_name: '本月排名第12名' },
      ].map(ranking => ({
        ...ranking,
        icon: 'icon/icon_rank',
        top3_list: [1, 2, 3].map(place => ({ head_img: `icon/avatar_${place}` })),
      })),
    }),
    showRank: () => ({ rank_is_show: true }),
    getRankList: () => ({ data: { titles: rankTitles } }),
    getPersonCenterData: () => ({
      quota_list: [
        { name: '口头警告', value: 1 },
        { name: '书面警告', value: 0 },
        { name: '罚款(元)', value: '50', color: '#FD615B' },
        { name: '申诉中', value: 0 },
      ],
      desc: '本月再有一次违规将升级为书面警告',
    }),
    getUserExpenses: () => ({
      click_url: 'V-IRE/ViewMyFundUse',
      expenses_quota: [
        { title: '调价剩余(元)', value: '1200.00' },
        { title: '优惠券剩余(元)', value: '640.00' },
        { title: '本月已用(元)', value: '860.00' },
      ],
    }),
    getCouponReview: () => ({
      cycle_type: '本月',
      today_send_price: 60,
      today_send_number: 3,
      today_full_price: 200,
      tmonth_full_price: 2000,
      tmonth_send_price: 1360,
      tmonth_send_number: 68,
      tmonth_used_price: 720,
      tmonth_used_number: 41,
    }),

    getPersonCenterQuotaData: ({ date_type }, { sales_id }) =>
      Object.entries(figures).map(
        ([group, [group_name, all]], index): FigureGroup => ({
          group_en_name: group,
          group_name,
          icon: ['icon/mine_store', 'icon/mine_order', 'icon/mine_visit'][index],
          more_name: '查看更多',
          more_click_url: ['', 'V-IRE/ViewCompass', 'V-IRE/VisitHistory'][index],
          quota_list: namesOf(sales_id, group).map((name, place) => ({
            quota_item_en_name: name,
            quota_item_ch_name: all[name][0],
            quota_itme_value: (Number(date_type) + 1) * (7 - place) * (index + 1),
            click_url: all[name][1],
          })),
        }),
      ),
    getDiyQuota: (_, { sales_id }) =>
      Object.entries(figures).map(([group, [group_name, all]]) => {
        const own = namesOf(sales_id, group);
        const others = Object.keys(all).filter(name => !own.includes(name));
        const listOf = (names: string[]) => names.map(name => figure(name, all[name][0]));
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
      for (const [group, names] of (quota_data as object[]).flatMap(Object.entries))
        chosen.set(`${sales_id} ${group}`, names);
      return {};
    },

    getHeadImgList: () =>
      ['稳重', '活泼', '专业', '亲切', '果断', '细心'].map((title, index) => ({
        title,
        imgUrl: `icon/avatar_${index}`,
      })),
    setUserHeadImg({ head_img }) {
      if (!head_img) throw new Refusal('请选择头像');
      return '头像设置成功';
    },
  });
};
