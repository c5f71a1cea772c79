import type { StoreConfig } from '#/features/sales/merchants/merchantDetail/shared/records';
import { isCore, type SampleCompany } from '#dev/samples/companies';
import { goods } from '#dev/samples/goods';
import { groupOf } from '#dev/samples/messages';

export const page = (name: string, route: string, icon = '') => ({
  name,
  icon,
  jump_type: 'Page',
  jump_content: `V-IRE/${route}`,
});
const action = (name: string, name_en: string, icon = '') => ({ name, name_en, icon });

const managersMenu = ({ ownerId }: SampleCompany) =>
  ownerId === undefined ? [page('分配销售', 'SaleList')] : [];

const salespeoplesMenu = ({ isPlanned, isCommunity }: SampleCompany, own: boolean) => [
  action('商户商城', 'company_mall'),
  own ? action('移出私海', 'remove_private') : action('添加私海', 'add_private'),
  isPlanned ? action('移出拜访计划', 'remove_visit_plan') : action('加入拜访计划', 'add_visit_plan'),
  page('保价购提报', 'ViewLockPrice'),
  page('打标签', 'ViewStoreTagList'),
  ...(own && !isCommunity ? [page('新增社群', 'Association')] : []),
];

/** What the new merchant page consists of for a merchant. */
export const config = (company: SampleCompany, own: boolean, isManager: boolean): StoreConfig => ({
  top_nav_bar: [
    page('拜访记录', 'ViewVisitList'),
    ...(isManager ? managersMenu(company) : salespeoplesMenu(company, own)),
    page('旧版详情', 'StoreDetail'),
  ],
  bottom_nav_bar: [
    { ...action('聊天', 'im_message', 'icon/icon_message'), group_id: groupOf(company) },
    action('电话', 'tel_visit', 'icon/icon_tel'),
    page('商品需求', 'DemandCommodityNew', 'icon/icon_shop'),
    page('全部订单', 'ViewOrderList', 'icon/icon_task'),
  ],
  module_conf: [
    { name: '需求', name_en: 'demand' },
    { name: '优惠', name_en: 'activity', corner_marker: '新' },
    { name: '订单', name_en: 'order' },
    { name: '服务', name_en: 'service' },
  ],
  ...(company.ownerId &&
    company.idleDays > 13 && {
      brannock_drop_alert: { title: '即将掉落私海', content: '该商户超过14天未下单，请尽快拜访。' },
    }),
  class_new_open: { is_show: 1, title: '品类新开' },
  income_tab_config: { is_tab_show: own ? 1 : 0 },
  activity_menu: [
    { activity_name: '满减', activity_type: 1 },
    { activity_name: '特价', activity_type: 2 },
    { activity_name: '充值', activity_type: 11 },
  ],
  banner_list: [
    {
      imgUrl: goods[0].picture.replace(/goods.*/, 'banner.png'),
      clickUrl: 'V-IRE/ViewMainMeetingPlace?type=1',
      title: '周年庆',
    },
  ],
  is_new_info_submit: 1,
  display_core_frequency: own && isCore(company) ? 1 : 0,
  is_complaint: company.hasAppealed ? 2 : 1,
});
