/*
 * Answers the home page built from template cards, together with the choice of figures on its data
 * card. A dashboard request gathers list counts, today's and yesterday's performance and the visit
 * target, then lays them out under card names. Deliveries and the ranking have a request of their
 * own, which asks other pages' handlers. The chosen figures live in the closure of the run: saving
 * replaces them, and the next dashboard or settings request reads them.
 */
import type { TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { leaderboardOperations } from '#/features/sales/competitions/leaderboard/operations';
import { homeCardOperations } from '#/features/sales/start/home/shared/operations';
import { deliveryOperations } from '#/features/sales/trade/orders/deliveries/operations';
import config from '#config';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { periods } from '#dev/samples/dates';
import { performanceOf } from '#dev/samples/performance';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { sellersFor } from '../../whose';
import { listedFor, targetsOf } from './figures';

const image = (name: string) => `${config.IMG_PREFIX}/${name}.png`;

export const sampleParams = {
  ViewEditCustomType: { cardId: 'index_data', cardName: '今日数据' },
};

/**
 * Derived from listedFor, so a shortcut can name only a count that exists there; renaming one
 * fails type checking instead of leaving a shortcut without its number.
 */
type Counts = Awaited<ReturnType<typeof listedFor>>;

/** Name, picture and link of every shortcut, and what counts the things that wait there. */
const tools: [name: string, picture: string, link: string, count?: keyof Counts][] = [
  ['拜访计划', 'calendar-check', 'V-IRE/ViewTodayVisit', 'plannedToday'],
  ['任务中心', 'task', 'V-IRE/TaskCenterListPage', 'tasks'],
  ['流失商户', 'warning', 'V-IRE/ViewStoreLost', 'lost'],
  ['搜索商户', 'magnifying-glass', 'V-IRE/SearchAll'],
  ['经营罗盘', 'compass', 'V-IRE/ViewCompass'],
  ['拜访记录', 'visit', 'V-IRE/ViewVisitRecord'],
  ['我的审核', 'stamp', 'V-IRE/MyCheck', 'audits'],
];

type Work = ReturnType<typeof performanceOf>;

/** What the card "今日数据" can show. */
const figures = {
  order_amount: { name: '下单额', measure: ({ amount }: Work) => amount, isMoney: true },
  order_stores: { name: '下单商户', measure: ({ active }: Work) => active.length },
  visits: { name: '有效拜访', measure: ({ valid }: Work) => valid.length },
  new_stores: { name: '新开商户', measure: ({ opened }: Work) => opened.length },
  average: { name: '客单价', measure: ({ averageOrder }: Work) => averageOrder, isMoney: true },
  orders: { name: '订单数', measure: ({ orders }: Work) => orders.length },
  back_stores: { name: '复活商户', measure: ({ back }: Work) => back.length },
  calls: { name: '电话拜访', measure: ({ calls }: Work) => calls.length },
  lost_stores: { name: '流失商户', measure: ({ lost }: Work) => lost.length },
};
/**
 * These keys also travel to the app and come back when a choice is saved, so renaming one breaks
 * choices made under the old name.
 */
type FigureName = keyof typeof figures;

/**
 * Keeps the order given, which for the chosen figures is the order on the card.
 */
const named = (names: readonly FigureName[]) =>
  names.map(name => ({ quota_itme_en_name: name, quota_itme_ch_name: figures[name].name }));

/** A figure of today, and how it has changed since yesterday. */
function figureOf(name: FigureName, today: Work, yesterday: Work) {
  // What remains in kind after name and measure is isMoney, present only on money figures; that is
  // why its presence is tested further down and not its value.
  const { name: title, measure, ...kind } = figures[name];
  const [now, before] = [measure(today), measure(yesterday)];
  // From 100 to 120 gives 20, from 100 to 80 gives -20. With nothing yesterday there is no base to
  // divide by, so the change counts as 0.
  const change = before ? Math.round((100 * (now - before)) / before) : 0;
  // A change of 0 leaves compare_mark out, as spreading 0 adds no fields; this includes changes
  // that round to 0, such as 1000 to 1001. The sign goes into trend, so -20 is shown as 20% with
  // trend 2. An amount of 12345.6 reads ¥12,346.
  return {
    name: title,
    format: 'isMoney' in kind ? `¥${Math.round(now).toLocaleString('en')}` : String(now),
    ...(change && {
      compare_mark: { name: '日环比', value: `${Math.abs(change)}%`, trend: change > 0 ? 1 : 2 },
    }),
  };
}

/**
 * Meant for spreading into a card or entry. Cards that open differently, such as the banner with
 * its web link, write both fields themselves.
 */
const page = (jump_content: string) => ({ jump_type: 'Page', jump_content });

export default (run: SampleRun): Handlers => {
  // Order counts, as the card shows the figures in this sequence. The list belongs to the run and
  // not to a person, so one salesperson's choice applies to the others too.
  let chosen: FigureName[] = ['order_amount', 'order_stores', 'visits', 'new_stores', 'average'];

  async function dashboard(
    body: RequestBody,
    person: SampleSalesperson,
  ): Promise<Record<string, TemplateCard>> {
    const listed = await listedFor(run, body, person);
    const sellers = sellersFor(body, person);
    // Both periods are reckoned for the same sellers, so figureOf compares like with like. The
    // functions are listed uncalled and called inside map, which spreads their bounds into
    // performanceOf.
    const [today, yesterday] = [periods.today, periods.yesterday].map(period =>
      performanceOf(run, sellers, ...period()),
    );
    // Skips the order target and keeps the visits, relying on the order in targetsOf.
    const [, visits] = targetsOf(run, body, person);
    // The keys are the names by which a single card can be requested. A shortcut without a count
    // gets an undefined value, so no number is attached to it.
    return {
      index_focus: {
        template: 'IndexTodayFocusBD',
        title: '今日关注',
        ...page('V-IRE/TaskCenterListPage'),
        data: [
          { name: '流失预警', subtitle: '7天未下单', value: listed.lost, ...page('V-IRE/ViewStoreLost') },
          { name: '核心商户', subtitle: '待跟进', value: listed.vipTasks, ...page('V-IRE/VipTask') },
          { name: '今日拜访', subtitle: '计划', value: listed.plannedToday, ...page('V-IRE/ViewTodayVisit') },
        ],
      },
      index_tools: {
        template: 'IndexToolsBD',
        title: '实用工具',
        img: image('icon/more'),
        ...page('V-IRE/NewTools'),
        data: tools.map(([name, picture, link, count]) => ({
          name,
          img: image(`icon/${picture}`),
          value: count && listed[count],
          ...page(link),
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
        subtitle: '数据实时更新，下单额不含已取消的订单。',
        is_editable_0_1: 1,
        ...page('V-IRE/ViewCompass'),
        data: chosen.map(name => figureOf(name, today, yesterday)),
      },
      index_target: { template: 'TargetInfo', ...page('V-IRE/ViewCompass'), data: [visits] },
      index_activity: {
        template: 'FloatWindows',
        img: image('icon/trophy_btn'),
        jump_type: 'page',
        jump_content: 'V-IRE/ViewGrabTask',
      },
    };
  }

  return salesAnswersTo(homeCardOperations, {
    async tmsAndRanking(body, person) {
      /** The day's deliveries; 2 are under way, 3 delivered, and of each 1 in time, 2 late. */
      const countOf = async (filter: object) =>
        (await run.ask(deliveryOperations, 'getTmsList', { ...body, filter }, person)).total_unique_count;
      // Used for the request and again for the card's link, so that the page opened shows the
      // ranking whose place is printed.
      const ranking = { ranking_id: 1, time_dim: 1 };
      const { self } = await run.ask(leaderboardOperations, 'rankingList', { ...body, ...ranking }, person);
      // The five counts are asked one after another, each a full request to the delivery list; an
      // empty filter gives the number for all deliveries. Without an entry for the person asking,
      // the ranking card is left out altogether.
      return {
        index_tms_multi: {
          template: 'IndexTmsBDV2',
          title: '按商户统计今天的配送',
          outOfStock: 'ic_explain',
          ...page('V-IRE/ViewDeliverList'),
          data: {
            peisong_shanghu: { value: await countOf({}) },
            andian_songda: { name: '准点送达', value: await countOf({ state: [3], late: [1] }) },
            wandian_songda: { name: '晚点送达', value: await countOf({ state: [3], late: [2] }) },
            andian_peisong: { name: '准点配送中', value: await countOf({ state: [1, 2], late: [1] }) },
            wandian_peisong: { name: '晚点配送中', value: await countOf({ state: [1, 2], late: [2] }) },
          },
        },
        ...(self && {
          index_ranking: {
            template: 'IndexRankingBD',
            title: '今日成交额排名',
            jump_params: { rankingId: ranking.ranking_id, groupId: 7 },
            ...page('V-IRE/ViewRankList'),
            data: {
              paiming: { format: String(self.rank_no), unit: '名' },
              beforediff: { name: '距上一名', format: String(self.after_diff), unit: '元' },
              afterdiff: { name: '领先下一名', format: String(self.before_diff), unit: '元' },
            },
          },
        }),
      };
    },
    async coreDashBoard(body, person) {
      const cards = await dashboard(body, person);
      // With a card name the answer holds just that card under its own key, though all of them are
      // built first. The name has to be one of dashboard's keys.
      return body.card ? { [body.card]: cards[body.card] } : cards;
    },
    getCardDiyQuota() {
      // Whatever is not chosen can be added. At the start that leaves orders, back_stores, calls
      // and lost_stores, in the order of figures.
      const others = (Object.keys(figures) as FigureName[]).filter(name => !chosen.includes(name));
      return {
        chosen: { name: '已选数据', desc: '按住拖动调整顺序', quota_list: named(chosen) },
        sales: { name: '可添加数据', quota_list: named(others) },
        more: { name: '其他数据', quota_list: [] },
      };
    },
    saveCardDiyQuota({ quota_data }) {
      // Replaces the whole choice, so the app must send the complete list in the wanted order. The
      // cast checks nothing at run time: each name has to be a key of figures, because figureOf
      // and named look it up there without a fallback.
      chosen = quota_data.index_data as FigureName[];
      return {};
    },
  });
};
