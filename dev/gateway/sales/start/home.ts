import { merchantPoolsOperations } from '#/features/sales/merchants/merchantPools/operations';
import { homeOperations } from '#/features/sales/start/home/operations';
import config from '#config';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { sampleParams as taskParams } from '../fieldWork/tasks';

const image = (name: string) => `${config.IMG_PREFIX}/${name}.png`;

export default ({ companies, tasks, ask }: SampleRun): Handlers =>
  salesAnswersTo(homeOperations, {
    async homePageHomeIndex(body, person) {
      const { sales_id } = person;
      const lost = await ask(
        merchantPoolsOperations,
        'getLostCompanyList',
        { ...body, offset: 0, limit: 1, block_ids: {} },
        person,
      );
      const own = companies.filter(({ ownerId, isClue }) => ownerId === sales_id && !isClue);
      const ordered = own.filter(({ todayAmount }) => todayAmount > 0);
      return {
        is_on: 1,
        app_target_card: {
          jump_content: 'V-IRE/ViewCompass',
          data: [
            {
              target_name: '日活',
              quota_name: '今日下单商户',
              target_value_format: String(own.length),
              current_value_format: String(ordered.length),
              complete_percent: (100 * ordered.length) / (own.length || 1),
              unit_name: '家',
              time_format: '截止今日24:00',
              tags: ['重点'],
              jump_type: 'Page',
              jump_content: 'V-IRE/ViewCompass',
            },
            {
              target_name: '拜访',
              quota_name: '本周有效拜访',
              target_value_format: '40',
              current_value_format: '40',
              complete_percent: 100,
              unit_name: '次',
              time_format: '本周剩余2天',
              style: { color: '#3072F6' },
              status: 3,
              jump_type: 'alert',
              jump_content: '本周拜访目标已达成',
            },
          ],
        },
        after_sale: {
          is_show: 1,
          layout_data: {
            quota_list: [
              {
                col_name: 'deliver_late_num',
                quota_value: '2',
                show_name: '今日晚点',
                style: { font_color: '#FD615B' },
              },
              { col_name: 'goods_short_num', quota_value: '1', show_name: '今日缺货' },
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
                quota_value: String(tasks.vip.filter(({ status }) => status === 0).length),
                click_url: 'V-IRE/TaskCenterListPage',
                style: { img_url: image('icon/task') },
              },
              {
                show_name: '拜访记录',
                quota_value: '0',
                click_url: 'V-IRE/ViewVisitRecord',
                style: { img_url: image('icon/visit') },
              },
              {
                show_name: '缺品反馈',
                quota_value: '1',
                click_url: 'V-IRE/ViewSkuFeedback',
                click_params: taskParams.ViewSkuFeedback,
                style: { img_url: image('icon/package') },
              },
              {
                show_name: '商机门店',
                quota_value: '0',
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
              { quota_value: '86%', show_name: '覆盖率' },
              { quota_value: '3.2', show_name: '客均品类' },
              { quota_value: '12', show_name: '新开' },
              { quota_value: '4', show_name: '复活' },
            ],
          },
        },
        target: {
          is_show: 1,
          title: '本月目标',
          layout_data: {
            quota_list: [
              { quota_value: '8/20', show_name: '新开商户', click_url: 'V-IRE/ViewCompass' },
              { quota_value: '31/60', show_name: '有效拜访', click_url: 'V-IRE/ViewVisitRecord' },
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
                quota_value: String(lost.total),
                show_name: '流失预警',
                click_url: 'V-IRE/ViewStoreLost',
              },
              {
                col_name: 'soon_vip_num',
                quota_value: '3',
                show_name: '即将成为核心',
                click_url: 'V-IRE/VipTask',
              },
              {
                col_name: 'unfinished',
                quota_value: '7',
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
                quota_value: String(own.filter(({ id }) => id % 7 === 0).length),
                show_name: '今日计划',
                click_url: 'V-IRE/ViewTodayVisit',
              },
              {
                col_name: 'tomorrow_visit_plan_num',
                quota_value: String(own.filter(({ isPlanned }) => isPlanned).length),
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
              {
                imgUrl: image('campaign'),
                clickUrl: `${config.CRM_MOBILE}/knowledges/723`,
                title: '新品手册',
              },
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
    homePageAdInfo: () => ({
      is_on: 1,
      period: '2024-spring',
      ad_img: image('poster'),
      click_url: 'V-IRE/ViewGrabTask',
    }),
  });
