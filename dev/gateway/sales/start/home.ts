/*
 * Answers the home page that is made up of cards, and the advertisement shown with it. The numbers
 * come from two sources: listedFor asks the handlers of the pages that the cards lead to, while
 * performanceOf reckons the month's work of the sellers concerned. Everything else, such as
 * titles, pictures and links, is fixed here. Both sources must be ready before the answer is put
 * together, since its cards mix them.
 */
import { homeOperations } from '#/features/sales/start/home/operations';
import config from '#config';
import { daysAgo, periods } from '#dev/samples/dates';
import { performanceOf } from '#dev/samples/performance';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';
import { listedFor, targetsOf } from './home/figures';

/**
 * Takes a path below the image prefix without its ending; a folder may be part of it, as in
 * icon/task.
 */
const image = (name: string) => `${config.IMG_PREFIX}/${name}.png`;

/**
 * The object_type of the tasks behind the missing goods shortcut. The same value goes into the
 * link's params, so that the page opened filters by the type counted here.
 */
const SKU_WARNING = 3;

export default (run: SampleRun): Handlers =>
  salesAnswersTo(homeOperations, {
    async homePageHomeIndex(body, person) {
      // Already strings, ready for quota_value. A refusal by one of the pages asked rejects this
      // call, and with it the whole home page.
      const listed = await listedFor(run, body, person);
      // One reckoning feeds the dashboard, the monthly targets and the search for a warned
      // merchant, so these agree on period and sellers. periods.month() is spread because
      // performanceOf takes the bounds of the period as separate arguments.
      const month = performanceOf(run, sellersFor(body, person), ...periods.month());
      // Counts only open warnings from today: of three with type 3, one done and one from
      // yesterday, a single one remains. Here daysAgo is the task's own field and hides the
      // imported function of that name. The function serves twice, to find the merchant and then
      // to count his warnings.
      const warningsOf = (companyId: number) =>
        run.tasks
          .of(companyId)
          .filter(
            ({ object_type, status, daysAgo }) =>
              object_type === SKU_WARNING && status === '0' && daysAgo === 0,
          );
      /** The next merchant who has stopped buying something. */
      const warned = month.companies.find(({ id }) => warningsOf(id).length > 0);
      // Each card has its own is_show and keeps its entries under layout_data, in a list whose
      // name differs by card. The missing goods shortcut stays visible when no merchant is warned,
      // but then has neither number, link nor params, since spreading undefined adds nothing. The
      // number of unfinished tasks appears in two cards, both read from listed.tasks. Monthly
      // targets are written as reached and wanted, so 4 opened merchants read 4/10; the wanted
      // numbers 10 and 100 are fixed here.
      return {
        is_on: 1,
        app_target_card: { jump_content: 'V-IRE/ViewCompass', data: targetsOf(run, body, person) },
        after_sale: {
          is_show: 1,
          layout_data: {
            quota_list: [
              { quota_value: listed.deliveries, show_name: '今日配送', click_url: 'V-IRE/ViewDeliverList' },
              { quota_value: listed.returns, show_name: '近30天退货', click_url: 'V-IRE/ViewServiceList' },
            ],
          },
        },
        activity: {
          is_show: 1,
          layout_data: {
            activity_list: [
              { imgUrl: image('campaign_flat'), clickUrl: 'V-IRE/ViewGrabTask', title: '抢单活动' },
            ],
          },
        },
        kp_visit: {
          is_show: 1,
          title: '拜访',
          layout_data: {
            quota_list: [
              {
                col_name: 'task_register_num',
                show_name: '任务中心',
                quota_value: listed.tasks,
                click_url: 'V-IRE/TaskCenterListPage',
                style: { img_url: image('icon/task') },
              },
              {
                show_name: '拜访记录',
                click_url: 'V-IRE/ViewVisitRecord',
                style: { img_url: image('icon/visit') },
              },
              {
                show_name: '缺品反馈',
                ...(warned && {
                  quota_value: String(warningsOf(warned.id).length),
                  click_url: 'V-IRE/ViewSkuList',
                  click_params: { companyId: warned.id, objectType: [SKU_WARNING], list_type: 1 },
                }),
                style: { img_url: image('icon/package') },
              },
              {
                show_name: '商机门店',
                click_url: 'V-IRE/OpportunityStoreList',
                style: { img_url: image('icon/store') },
              },
            ],
          },
        },
        brannock_data: {
          is_show: 1,
          layout_data: {
            quota_list: [
              { quota_value: String(month.active.length), show_name: '本月下单商户' },
              { quota_value: String(month.opened.length), show_name: '本月新开' },
              { quota_value: String(month.back.length), show_name: '本月复活' },
              { quota_value: month.averageOrder.toFixed(0), show_name: '客单价' },
            ],
          },
        },
        target: {
          is_show: 1,
          title: '本月目标',
          layout_data: {
            quota_list: [
              { quota_value: `${month.opened.length}/10`, show_name: '新开商户' },
              { quota_value: `${month.valid.length}/100`, show_name: '有效拜访' },
            ],
          },
        },
        today_focus: {
          is_show: 1,
          title: '今日关注',
          layout_data: {
            quota_list: [
              {
                col_name: 'company_outflow_warning_nums',
                quota_value: listed.lost,
                show_name: '流失预警',
                click_url: 'V-IRE/ViewStoreLost',
              },
              {
                col_name: 'soon_vip_num',
                quota_value: listed.vipTasks,
                show_name: '即将成为核心',
                click_url: 'V-IRE/VipTask',
              },
              {
                col_name: 'unfinished',
                quota_value: listed.tasks,
                show_name: '未完成任务',
                click_url: 'V-IRE/TaskCenterListPage',
              },
            ],
          },
        },
        visit_plan: {
          is_show: 1,
          title: '拜访计划',
          layout_data: {
            visit_plan_list: [
              {
                col_name: 'today_visit_plan_num',
                quota_value: listed.plannedToday,
                show_name: '今日计划',
                click_url: 'V-IRE/ViewTodayVisit',
              },
              {
                col_name: 'tomorrow_visit_plan_num',
                quota_value: listed.plannedTomorrow,
                show_name: '明日计划',
                click_url: 'V-IRE/ViewTomorrowVisit',
              },
            ],
          },
        },
        banner: {
          is_show: 1,
          layout_data: {
            banner_list: [
              { imgUrl: image('campaign'), clickUrl: 'V-IRE/ViewCommodityArea', title: '新品手册' },
              { imgUrl: image('campaign'), clickUrl: 'V-IRE/ViewCompass?from=home', title: '经营罗盘' },
            ],
          },
        },
        floating_window: {
          is_show: 1,
          img: image('icon/trophy_btn'),
          jump_type: 'page',
          jump_content: 'V-IRE/ViewGrabTask',
        },
      };
    },
    // The period is the current month, so it changes by itself when a new month begins.
    homePageAdInfo: () => ({
      is_on: 1,
      period: daysAgo(0, 'YYYY-MM'),
      ad_img: image('poster'),
      click_url: 'V-IRE/ViewGrabTask',
    }),
  });
