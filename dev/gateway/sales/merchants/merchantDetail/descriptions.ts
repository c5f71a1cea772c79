import dayjs from 'dayjs';
import type { CompanyDetailRecord } from '#/features/sales/merchants/merchantDetail/shared/companyDetail';
import type { StoreInfoRecord } from '#/features/sales/merchants/merchantDetail/shared/records';
import { OTHER_PLACE } from '#/features/sales/merchants/storeInfo/records';
import type { RequestBody } from '#dev/gateway/sample';
import { distanceText, distanceTo, isCore, type SampleCompany } from '#dev/samples/companies';
import { daysAgo } from '#dev/samples/dates';
import { groupOf } from '#dev/samples/messages';
import { orderFigures } from '#dev/samples/orders';
import { stewards } from '#dev/samples/stewards';
import { page } from './config';
import { goodsOfMonth } from './orders';
import { isProtected } from './shared';

const mainTypes = ['川菜', '烧烤', '火锅', '面食', '饺子', '早餐'];
export const mainTypesOf = ({ mainType, changes }: SampleCompany) =>
  changes?.types ?? [{ code: mainType, name: mainTypes[mainType - 10801] }];

export const places = [
  { id: 1, name: '社区底商' },
  { id: OTHER_PLACE, name: '其他' },
  { id: 3, name: '商场' },
  { id: 4, name: '写字楼' },
  { id: 5, name: '学校周边' },
];
const usualPlaces = [3, 1, 4, 5];
export function placeOf({ id, changes = {} }: SampleCompany) {
  const { place = usualPlaces[id % usualPlaces.length], place_remark = '' } = changes;
  return { place, place_remark };
}
function placesOf(company: SampleCompany) {
  const { place, place_remark } = placeOf(company);
  return places.map(({ id, name }) => ({
    name: (id === OTHER_PLACE && place_remark) || name,
    code: id,
    is_choose: id === place ? 1 : 0,
  }));
}

const stewardOf = ({ steward }: SampleCompany) => stewards.filter(({ number }) => number === steward);

const promises = ['2小时处理', '当天退款'];
const promisesOf = ({ changes: { promise = 1 } = {} }: SampleCompany) =>
  promises.map((name, index) => ({ name, code: index + 1, is_choose: index + 1 === promise ? 1 : 0 }));

const weekdays = { 1: '周一', 2: '周二', 3: '周三', 4: '周四', 5: '周五', 6: '周六', 7: '周日' };
const periods = { 1: '早餐', 2: '午餐', 3: '下午茶', 4: '晚餐', 5: '夜宵' };
const sources = { 1: '农贸市场', 3: '批发市场', 12: '线上平台', 15: '超市' };
const scales = { 1: '小型', 2: '中型', 3: '大型' };
const chosenOf = (names: Record<string, string>, codes: string) =>
  Object.fromEntries(Object.entries(names).filter(([code]) => codes.split(',').includes(code)));

function operationOf({ changes = {} }: SampleCompany) {
  const {
    business_day = '1,2,3,4,5',
    business_period = '2,4',
    purchase_source = '1',
    store_scale = '1',
  } = changes;
  const { per_consume_amount = 45, daily_sales_amount = 3200, daily_purchase_amount } = changes;
  return {
    business_day: {
      weekday: weekdays,
      weekdayStatus: periods,
      weekday_db: chosenOf(weekdays, business_day),
      weekdayStatus_db: chosenOf(periods, business_period),
    },
    purchase: { purchase_source: sources, purchase_source_db: chosenOf(sources, purchase_source) },
    store_scale: { scale_db: chosenOf(scales, String(store_scale)) },
    per_consume_amount,
    daily_sales_amount,
    daily_purchase_amount,
  };
}

/** Ranks of members, by the codes that the older services know them by. */
const grades: Record<number, string> = { 2: '白银', 3: '黄金', 4: '铂金', 5: '钻石' };
const gradeOf = ({ id }: SampleCompany) => 2 + ((id + 1) % 4);

/** How often core merchants shall order in a month. */
const CORE_ORDERS = 22;

const stageOf = (company: SampleCompany) => (isCore(company) ? '核心' : '普通');

/** A merchant as the new page shows him. */
export function storeInfo(
  company: SampleCompany,
  own: boolean,
  counts: { tasks: number; afterSales: number },
): StoreInfoRecord {
  const { id, name, address, lat, lon: lng, idleDays, todayAmount } = company;
  const { monthOrders, averageOrder } = orderFigures(company);
  return {
    base_info: {
      company_id: id,
      company_name: name,
      is_private_sea: own ? 1 : 0,
      address,
      location: { lat, lng },
      driver_infos: stewardOf(company).map(({ number, name: driverName }) => ({
        driverNo: number,
        driverName,
      })),
      drop_protect: { is_show_tag: isProtected(company) },
    },
    company_profile: {
      company_main_type: mainTypesOf(company),
      manage_place: placesOf(company).map(({ code: manage_place_code, ...place }) => ({
        ...place,
        manage_place_code,
      })),
      last_order_time: daysAgo(idleDays),
      last_login_time: dayjs().format('YYYY-MM-DD'),
      festival_info: company.isOpenAtFestival ? 1 : 0,
      core_frequency_target: CORE_ORDERS,
      core_frequency_complete: monthOrders,
    },
    merge_contact_list: [
      { phone: company.phone, list: [{ name: company.person, role_name: '老板' }] },
      {
        phone: '13900039999',
        list: [
          { name: '小周', role_name: '采购' },
          { name: '大刘', role_name: '厨师长' },
        ],
      },
    ],
    labels: [{ name: company.isCertified ? '已认证' : '未认证' }, { name: stageOf(company) }],
    risk_desc: company.ownerId && idleDays > 10 ? [`已有${idleDays}天未下单，超过15天将掉落公海`] : [],
    member_info: {
      grade_name: `${grades[gradeOf(company)]}会员`,
      growth_value: 300 + (id % 9) * 60,
      maximum: 1000,
      color: '#8A5A1C',
      question_mark_color: '#8A5A1C',
      bg_image: '',
      badge_url: '/gateway/images/level/mini_member.png',
      desc: '每下单1元得1点成长值，每月1日更新会员等级。',
    },
    company_data: {
      data: [
        {
          format: String(todayAmount),
          trend: 1,
          ...page('今日下单', `ViewOrderList?companyId=${id}`),
        },
        {
          format: String(monthOrders),
          name: '本月频次',
          trend: 2,
          jump_type: 'Toast',
          jump_content: '本月下单的天数',
        },
        { format: String(idleDays), name: '未下单天数', trend: 0 },
        { format: averageOrder, name: '客单价', trend: 0 },
        { format: String(goodsOfMonth(company).bought.length), name: '本月SKU', trend: 1 },
        {
          format: String(counts.afterSales),
          trend: 0,
          ...page('售后', `ViewAfterSaleList?companyId=${id}`),
        },
      ],
    },
    task_info: { count: counts.tasks },
    manage_tag: promisesOf(company),
  };
}

/** The same for the old page and those that edit him. */
export function companyDetail(company: SampleCompany, own: boolean, point: RequestBody): CompanyDetailRecord {
  const { id, name, address, lat, lon: lng, idleDays, todayAmount } = company;
  const { monthOrders, averageOrder } = orderFigures(company);
  return {
    comp_id: id,
    comp_name: name,
    comp_type: own ? 1 : 3,
    comp_status: company.status ?? 1,
    certify_status: company.isCertified ? 1 : 0,
    grade_id: gradeOf(company),
    company_stage_name: stageOf(company),
    address,
    lat,
    lng,
    distance: distanceText(distanceTo(company, { lat: point.lat, lon: point.lon })),
    phone: company.phone,
    person_name: company.person,
    display_im: 1,
    groupId: groupOf(company),
    tag_bar: {
      list: [
        { name: stageOf(company), style: { bg_color: '#E0EAFE', font_color: '#3072F6' } },
        ...(company.isOpenAtFestival
          ? [{ name: '春节不打烊', name_en: 'service_features', desc: '春节期间照常营业' }]
          : []),
      ],
    },
    quota_bar: {
      list: [
        {
          key: 'today_order_money',
          name: '今日下单',
          value: todayAmount,
          ratio: 1,
          desc: '今天的下单金额',
        },
        { key: 'frequency', name: '本月频次', value: monthOrders, ratio: 2 },
        {
          key: 'no_order_days',
          name: '未下单',
          value: idleDays,
          desc: '距上次下单的天数',
        },
        { key: 'cycle_customer_price', name: '客单价', value: averageOrder, desc: '近30天平均每单金额' },
      ],
    },
    risk_desc: [],
    task_config: { is_show_new_task: 1, is_show_old_task: 1 },
    is_visit_plan: company.isPlanned ? 1 : 2,
    new_page_use_percent: '86%',
    company_mainType: mainTypesOf(company),
    manage_place: placesOf(company).map(
      ({ name: manage_place_name, code: manage_place_code, is_choose }) => ({
        manage_place_name,
        manage_place_code,
        is_choose,
      }),
    ),
    driver_info: { company_driver_is_show: 1, bind_driver_num: company.steward ? [company.steward] : [] },
    is_new_submit: 1,
    is_show_hl: own && !company.isCommunity ? 1 : 0,
    is_show_adjust: 1,
    manage_tag: { is_open: 1, tags: promisesOf(company) },
    drop_protect: { is_show_tag: isProtected(company) },
    ...operationOf(company),
  };
}
