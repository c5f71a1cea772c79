/*
 * Builds the toolbox from a fixed table of titles, pictures and links and fits it to the person
 * who asks. Salespeople don't get the tools meant for managers, and the bill tool appears when a
 * merchant of theirs has a case with a claim, its link completed with that case. Role, merchants
 * and cases are looked at on each request, so the box can change while the run goes on.
 */
import { toolsOperations } from '#/features/sales/start/tools/operations';
import config from '#config';
import { isOwn } from '#dev/samples/performance';
import { SALES } from '#dev/samples/salespeople';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

/**
 * Marks the one row whose link is incomplete. The filter and the mapping below both recognise the
 * row by this value, so the table must use the constant.
 */
const BILL = 'V-IRE/ViewBillDetail';

/** Title, picture and link of every tool. */
const tools = [
  ['拜访记录', 'identification-badge', 'V-IRE/ViewVisitRecord'],
  ['拜访计划', 'calendar-check', 'V-IRE/ViewTodayVisit'],
  ['拜访统计', 'chart-bar', 'V-IRE/TeamVisitStatistics'],
  ['POI拜访', 'map-pin-plus', 'V-IRE/ViewVisitPoi?companyId=800180'],
  ['上门拜访', 'footprints', 'V-IRE/ViewOnSiteVisitList?companyId=800100'],
  ['陪访记录', 'users', 'V-IRE/AccompanyList'],
  ['核查记录', 'check-square', 'V-IRE/CheckList'],
  ['任务中心', 'clipboard-text', 'V-IRE/TaskCenterListPage'],
  ['抢单任务', 'hand-grabbing', 'V-IRE/ViewGrabTask'],
  ['核心商户任务', 'medal', 'V-IRE/VipTask'],
  ['下属任务', 'users-three', 'V-IRE/VipSaleList'],
  ['任务分配', 'tree-structure', 'V-IRE/ViewTaskDistribute'],
  ['商机门店', 'storefront', 'V-IRE/OpportunityStoreList'],
  ['待分配商户', 'user-plus', 'V-IRE/ViewAssignCompanyList'],
  ['流失商户', 'user-minus', 'V-IRE/ViewStoreLost'],
  ['搜索商户', 'magnifying-glass', 'V-IRE/SearchAll'],
  ['寻品提交', 'plus-circle', 'V-IRE/DemandCommodityList'],
  ['经营罗盘', 'compass', 'V-IRE/ViewCompass'],
  ['今日配送', 'truck', 'V-IRE/ViewDeliverList'],
  ['售后服务', 'headset', 'V-IRE/ViewServiceList'],
  ['投诉任务', 'megaphone-simple', 'V-IRE/ViewManagerTaskList'],
  ['售后记录', 'clock-counter-clockwise', 'V-IRE/ViewAfterSaleList?companyId=800100'],
  ['报销账单', 'receipt', BILL],
  ['申请补货', 'package', 'V-IRE/ViewReplenishGoodsPickList?companyId=800100&orderId=800100995'],
  ['我的审核', 'stamp', 'V-IRE/MyCheck'],
  ['调价审核', 'currency-cny', 'V-IRE/ViewPriceCheckRecordList?showTopMenu=1'],
  ['售卖区调价', 'tag', 'V-IRE/ViewDistrictPriceAdjust'],
  ['优惠券', 'ticket', 'V-IRE/ManagerCoupon'],
  ['充值提报', 'wallet', 'V-IRE/RechargeReport'],
  ['营销费用', 'chart-pie-slice', 'V-IRE/ViewMyFundUse'],
  ['购物节会场', 'shopping-bag', 'V-IRE/ViewMainMeetingPlace?companyId=800100'],
  ['春节红包雨', 'gift', 'V-IRE/ViewRedPacketRain?companyId=800100'],
  ['参考佣金', 'coins', 'V-IRE/ViewReferenceCommission'],
  ['新商户审核', 'seal-check', 'V-IRE/NewStoreReviewScreen?companyId=800104&objectType=13'],
  ['违规记录', 'warning', 'V-IRE/ViewManagerViolationRecords'],
  ['我要报备', 'note-pencil', 'V-IRE/ViewReportEntry'],
  ['诚信承诺书', 'handshake', 'V-IRE/PromiseDoc'],
  ['知识库', 'books', 'V-IRE/ViewKnowledge'],
  ['商品专区', 'basket', 'V-IRE/ViewCommodityArea'],
  ['Pellow', 'student', `${config.WEB_URL}/learning`],
];

/** They are about a manager's people. */
const managersTools = ['下属任务', '投诉任务', '优惠券'];

export default ({ cases }: SampleRun): Handlers =>
  salesAnswersTo(toolsOperations, {
    getToolList(body, person) {
      // Any role code other than that of sales counts as a manager's, a missing one included,
      // since NaN differs from every number.
      const isManager = Number(body.roleCode) !== SALES;
      const isTheirs = isOwn(sellersFor(body, person));
      // Picks the case with the latest claim, or undefined if there is none. flatMap drops cases
      // without a claim or of other people's merchants and returns a new array, so sorting it
      // leaves the run's cases in their order.
      const [bill] = cases
        .flatMap(({ return_id, company, claim }) =>
          claim && isTheirs(company) ? [{ return_id, company, at: claim.at }] : [],
        )
        .sort((one, other) => other.at.localeCompare(one.at));
      // The bill row must be filtered out before the mapping, which reads the bill without a
      // check. Tools are hidden from salespeople by title, so a title changed in the table has to
      // be changed in managersTools as well; the red dot depends on a title in the same way.
      return {
        tool_gray_control: { is_on: 1 },
        tool_org_configs: {
          tool_box: tools
            .filter(([title]) => isManager || !managersTools.includes(title))
            .filter(([, , clickUrl]) => clickUrl !== BILL || bill)
            .map(([title, image, clickUrl]) => ({
              title,
              imgUrl: `${config.IMG_PREFIX}/icon/${image}.png`,
              clickUrl:
                clickUrl === BILL
                  ? `${BILL}?task_id=${bill.return_id}&company_id=${bill.company.id}`
                  : clickUrl,
              showRedDot: title === '抢单任务',
            })),
        },
      };
    },
  });
