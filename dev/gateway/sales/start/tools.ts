import { toolsOperations } from '#/features/sales/start/tools/operations';
import config from '#config';
import { type Handlers, salesAnswersTo } from '../../sample';

/** Title, picture and link of every tool. */
const tools = [
  ['拜访记录', 'visit', 'V-IRE/ViewVisitRecord'],
  ['拜访计划', 'plan', 'V-IRE/ViewTodayVisit'],
  ['拜访统计', 'pandect', 'V-IRE/TeamVisitStatistics'],
  ['POI拜访', 'store', 'V-IRE/ViewVisitPoi?companyId=800180'],
  ['上门拜访', 'visit', 'V-IRE/ViewOnSiteVisitList?companyId=800100'],
  ['陪访记录', 'people', 'V-IRE/AccompanyList'],
  ['核查记录', 'checked', 'V-IRE/CheckList'],
  ['任务中心', 'task', 'V-IRE/TaskCenterListPage'],
  ['抢单任务', 'grab', 'V-IRE/ViewGrabTask'],
  ['核心商户任务', 'medal', 'V-IRE/VipTask'],
  ['下属任务', 'team', 'V-IRE/VipSaleList'],
  ['任务分配', 'list', 'V-IRE/ViewTaskDistribute'],
  ['商机门店', 'store', 'V-IRE/OpportunityStoreList'],
  ['待分配商户', 'shop', 'V-IRE/ViewAssignCompanyList'],
  ['流失商户', 'warning', 'V-IRE/ViewStoreLost'],
  ['搜索商户', 'search', 'V-IRE/SearchAll'],
  ['寻品提交', 'add', 'V-IRE/DemandCommodityList'],
  ['经营罗盘', 'pandect', 'V-IRE/ViewCompass'],
  ['今日配送', 'truck', 'V-IRE/ViewDeliverList'],
  ['售后服务', 'fuwu', 'V-IRE/ViewServiceList'],
  ['投诉任务', 'notice', 'V-IRE/ViewManagerTaskList'],
  ['售后记录', 'list', 'V-IRE/ViewAfterSaleList?companyId=800100'],
  ['报销账单', 'plan', 'V-IRE/ViewBillDetail?task_id=5800104&company_id=800104'],
  ['申请补货', 'package', 'V-IRE/ViewReplenishGoodsPickList?companyId=800100&orderId=88000'],
  ['我的审核', 'stamp', 'V-IRE/MyCheck'],
  ['调价审核', 'price', 'V-IRE/ViewPriceCheckRecordList?showTopMenu=1'],
  ['售卖区调价', 'price', 'V-IRE/ViewDistrictPriceAdjust'],
  ['优惠券', 'coupon', 'V-IRE/ManagerCoupon'],
  ['充值提报', 'scan', 'V-IRE/RechargeReport'],
  ['营销费用', 'coupon', 'V-IRE/ViewMyFundUse'],
  ['购物节会场', 'shop', 'V-IRE/ViewMainMeetingPlace?companyId=800100'],
  ['春节红包雨', 'notice', 'V-IRE/ViewRedPacketRain?companyId=800100'],
  ['参考佣金', 'price', 'V-IRE/ViewReferenceCommission'],
  ['新商户审核', 'stamp', 'V-IRE/NewStoreReviewScreen?companyId=800104&objectType=13'],
  ['违规记录', 'warning', 'V-IRE/ViewManagerViolationRecords'],
  ['我要报备', 'plan', 'V-IRE/ViewReportEntry'],
  ['诚信承诺书', 'notice', 'V-IRE/PromiseDoc'],
  ['知识库', 'books', 'V-IRE/ViewKnowledge'],
  ['商品专区', 'package', 'V-IRE/ViewCommodityArea'],
  ['Pellow', 'student', `${config.WEB_URL}/learning`],
];

/** They are about a manager's people. */
const managersTools = ['下属任务', '投诉任务', '优惠券'];

export default (): Handlers =>
  salesAnswersTo(toolsOperations, {
    getToolList: (_, { positions: [{ role_code }] }) => ({
      tool_gray_control: { is_on: 1 },
      tool_org_configs: {
        tool_box: tools
          .filter(([title]) => role_code !== 112 || !managersTools.includes(title))
          .map(([title, image, clickUrl]) => ({
            title,
            imgUrl: `${config.IMG_PREFIX}/icon/${image}.png`,
            clickUrl,
            showRedDot: title === '抢单任务',
          })),
      },
    }),
  });
