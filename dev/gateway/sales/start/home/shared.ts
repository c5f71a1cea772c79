import type { TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { homeCardOperations } from '#/features/sales/start/home/shared/operations';
import config from '#config';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';

const image = (name: string) => `${config.IMG_PREFIX}/${name}.png`;

export const sampleParams = {
  ViewEditCustomType: { cardId: 'index_data', cardName: '今日数据' },
};

/** Name, picture, number of waiting things and link of every shortcut. */
const tools: [string, string, number, string][] = [
  ['拜访计划', 'calendar-check', 3, 'V-IRE/ViewTodayVisit'],
  ['任务中心', 'task', 12, 'V-IRE/TaskCenterListPage'],
  ['流失商户', 'warning', 0, 'V-IRE/ViewStoreLost'],
  ['搜索商户', 'search', 0, 'V-IRE/SearchAll'],
  ['经营罗盘', 'compass', 0, 'V-IRE/ViewCompass'],
  ['拜访记录', 'visit', 0, 'V-IRE/ViewVisitRecord'],
  ['我的审核', 'stamp', 120, 'V-IRE/MyCheck'],
];

/** What the card "今日数据" can show. */
const figures = {
  order_amount: {
    name: '下单额',
    format: '¥12.8万',
    compare_mark: { name: '日环比', value: '12%', trend: 1 },
  },
  order_stores: { name: '下单商户', format: '27', compare_mark: { name: '日环比', value: '3%', trend: 2 } },
  visits: { name: '有效拜访', format: '6', jump_type: 'Page', jump_content: 'V-IRE/ViewVisitRecord' },
  new_stores: { name: '新开商户', format: '2' },
  average: { name: '客单价', format: '¥4,741' },
  categories: { name: '客均品类', format: '3.2' },
  after_sales: { name: '售后率', format: '0.8%' },
  coupons: { name: '用券商户', format: '9' },
  clues: { name: '新增线索', format: '4' },
};
type FigureName = keyof typeof figures;

const named = (names: readonly FigureName[]) =>
  names.map(name => ({ quota_itme_en_name: name, quota_itme_ch_name: figures[name].name }));

const dashboard = (chosen: readonly FigureName[]): Record<string, TemplateCard> => ({
  index_focus: {
    template: 'IndexTodayFocusBD',
    title: '今日关注',
    jump_type: 'Page',
    jump_content: 'V-IRE/TaskCenterListPage',
    data: [
      {
        name: '流失预警',
        subtitle: '7天未下单',
        value: 5,
        jump_type: 'Page',
        jump_content: 'V-IRE/ViewStoreLost',
      },
      { name: '核心商户', subtitle: '待跟进', value: 3, jump_type: 'Page', jump_content: 'V-IRE/VipTask' },
      {
        name: '今日拜访',
        subtitle: '未完成',
        value: 4,
        jump_type: 'Page',
        jump_content: 'V-IRE/ViewTodayVisit',
      },
      {
        name: '抢单任务',
        subtitle: '今日截止',
        value: 1,
        jump_type: 'Page',
        jump_content: 'V-IRE/ViewGrabTask',
      },
      { name: '商户生日', subtitle: '本周', value: 2, jump_type: 'alert', jump_content: '记得送上祝福' },
    ],
  },
  index_tools: {
    template: 'IndexToolsBD',
    title: '实用工具',
    img: image('icon/more'),
    jump_type: 'Page',
    jump_content: 'V-IRE/NewTools',
    data: tools.map(([name, picture, value, jump_content]) => ({
      name,
      img: image(`icon/${picture}`),
      value,
      jump_type: 'Page',
      jump_content,
    })),
  },
  index_banner: {
    template: 'Banner',
    data: ['周年庆', '新品手册'].map(title => ({
      title,
      img: image('campaign'),
      jump_type: 'web',
      jump_content: `${config.CRM_MOBILE}/knowledges/723`,
    })),
  },
  index_data: {
    template: 'IndexDataDashBoardBD',
    title: '今日数据',
    subtitle: '数据每小时更新一次，下单额不含已取消的订单。',
    is_editable_0_1: 1,
    jump_type: 'Page',
    jump_content: 'V-IRE/ViewCompass',
    data: chosen.map(name => figures[name]),
  },
  index_target: {
    template: 'TargetInfo',
    jump_content: 'V-IRE/ViewCompass',
    data: [
      {
        target_name: '拜访',
        quota_name: '本周有效拜访',
        target_value_format: '40',
        current_value_format: '26',
        complete_percent: 65,
        unit_name: '次',
        time_format: '本周剩余2天',
        jump_type: 'Page',
        jump_content: 'V-IRE/ViewVisitRecord',
      },
    ],
  },
  index_activity: {
    template: 'FloatWindows',
    img: image('icon/trophy_btn'),
    jump_type: 'page',
    jump_content: 'V-IRE/ViewGrabTask',
  },
});

const day: Record<string, TemplateCard> = {
  index_tms_multi: {
    template: 'IndexTmsBDV2',
    title: '按商户统计今天的配送',
    outOfStock: 'ic_explain',
    jump_type: 'Page',
    jump_content: 'V-IRE/ViewDeliverList',
    data: {
      peisong_shanghu: { value: 18 },
      andian_songda: { name: '准点送达', value: 8 },
      wandian_songda: { name: '晚点送达', value: 2 },
      andian_peisong: { name: '准点配送中', value: 7 },
      wandian_peisong: { name: '晚点配送中', value: 1 },
      quehuo: { name: '缺货', value: 2 },
    },
  },
  index_ranking: {
    template: 'IndexRankingBD',
    title: '销售排名',
    jump_params: { rankingId: 1, groupId: 7 },
    jump_type: 'Page',
    jump_content: 'V-IRE/ViewRankList',
    data: {
      paiming: { format: '12', unit: '名' },
      beforediff: { name: '距上一名', format: '3,200', unit: '元' },
      afterdiff: { name: '领先下一名', format: '860', unit: '元' },
    },
  },
};

export default (_: SampleRun): Handlers => {
  let chosen: FigureName[] = ['order_amount', 'order_stores', 'visits', 'new_stores', 'average'];
  return salesAnswersTo(homeCardOperations, {
    tmsAndRanking: () => day,
    coreDashBoard({ card }) {
      const cards = dashboard(chosen);
      return card ? { [card]: cards[card] } : cards;
    },
    getCardDiyQuota() {
      const others = (Object.keys(figures) as FigureName[]).filter(name => !chosen.includes(name));
      return {
        chosen: { name: '已选数据', desc: '按住拖动调整顺序', quota_list: named(chosen) },
        sales: { name: '可添加数据', quota_list: named(others) },
        more: { name: '其他数据', quota_list: [] },
      };
    },
    saveCardDiyQuota({ quota_data }) {
      chosen = quota_data.index_data as FigureName[];
      return {};
    },
  });
};
