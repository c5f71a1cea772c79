/*
 * Turns sample visits and merchants into the records that the screens read, and holds the helpers
 * for paging, counting and periods that the answers share. The builders only read the visit or
 * company they get and look up names and positions by the id of the salesperson. A list is usually
 * made in three steps: inPeriod supplies the test for the days, slice cuts the rows, and a builder
 * shapes the rows that are left. Totals therefore have to be counted before slice.
 */
import dayjs from 'dayjs';
import type { KeyPersonVisit } from '#/features/sales/fieldWork/visits/records';
import type { StoreListRecord } from '#/features/sales/fieldWork/visits/shared/merchantCard/records';
import type { PhoneVisitRecord, VisitRecord } from '#/features/sales/fieldWork/visits/shared/records';
import { STORE_STATUS } from '#/ui/sales/cards/StoreListCard/records';
import type { RequestBody } from '#dev/gateway/sample';
import { distanceText, distanceTo, type SampleCompany } from '#dev/samples/companies';
import { periods } from '#dev/samples/dates';
import { orderFigures } from '#dev/samples/orders';
import { places } from '#dev/samples/places';
import { salespeople } from '#dev/samples/salespeople';
import { sellers } from '#dev/samples/sellers';
import { isDoubted, minutesOf, type SampleVisit } from '#dev/samples/visits';

/**
 * planMerchant measures its distances from the first sample place.
 */
const [HERE] = places;
/**
 * Sunday has to come first, because day() of dayjs counts from 0 for Sunday.
 */
const weekdays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

/**
 * Ids in requests may be text, so they are made numbers before comparing. An unknown id gives
 * undefined, which callers have to expect.
 */
export const sellerOf = (salesId: unknown) =>
  salespeople.find(({ sales_id }) => sales_id === Number(salesId));
/**
 * If a salesperson is listed in sellers more than once, the first entry decides the position.
 */
const positionOf = (salesId: unknown) =>
  sellers.find(({ sales_id }) => sales_id === Number(salesId))?.position_id;

const person = ({ salesId }: SampleVisit) => ({
  bd_id: salesId,
  bd_name: sellerOf(salesId)?.sales_name,
  position_id: positionOf(salesId),
});

const dayFields = ({ begin }: SampleVisit) => ({
  date_key: begin.format('YYYY-MM-DD'),
  visit_day: begin.format('YYYY-MM-DD'),
  visit_weekday: weekdays[begin.day()],
});

/** A visit on site, with the fields of all lists and details. */
export function visitRecord(visit: SampleVisit): VisitRecord {
  const { id, company, begin, end, reason, content, images, contact, address, manager, accompany } = visit;
  const doubted = isDoubted(visit) ? 1 : 0;
  // A visit that is still running has no end, so its period stops at the dash, as in 09:30-.
  // accomp_status is 0 only when a manager is named but no accompany record exists; a visit
  // without a manager has 1.
  return {
    id,
    comp_id: company.id,
    comp_name: company.name,
    ...person(visit),
    ...dayFields(visit),
    visit_period: `${begin.format('HH:mm')}-${end?.format('HH:mm') ?? ''}`,
    visit_sec: `${minutesOf(visit)}分钟`,
    visit_reason: reason,
    desc: reason,
    visit_content: content,
    comment: content,
    comp_images: images,
    contact_name: contact.name,
    contact_phone: contact.phone,
    gis_address: address,
    distance: distanceText(distanceTo(company, visit.position)),
    accomp_name: manager,
    accomp_status: manager && !accompany ? 0 : 1,
    isUnusual: doubted,
    is_unusual: doubted,
  };
}

/**
 * A call that was not connected goes out with empty reason and comment, even if the stored visit
 * has them.
 */
export const phoneVisitRecord = (visit: SampleVisit): PhoneVisitRecord => ({
  id: visit.id,
  company_id: visit.company.id,
  company_name: visit.company.name,
  bd_name: sellerOf(visit.salesId)?.sales_name,
  date_key: visit.begin.format('YYYY-MM-DD HH:mm'),
  format_time: visit.begin.format('YYYY-MM-DD HH:mm'),
  status: visit.isConnected ? 1 : 0,
  visit_reason: visit.isConnected ? visit.reason : '',
  comment: visit.isConnected ? visit.content : '',
  visit_person_name: visit.contact.name,
  visit_person_phone: visit.contact.phone,
});

/**
 * Fallback for visits that have no entry of their own among the customer visits. Unlike in
 * phoneVisitRecord, reason and content stay when the visit was not connected.
 */
export const keyPersonVisit = (visit: SampleVisit): KeyPersonVisit => ({
  c_t: visit.begin.format('YYYY-MM-DD HH:mm'),
  visit_reason: visit.reason,
  visit_content: visit.content,
  contact_name: visit.contact.name,
  visit_person_name: visit.contact.name,
  status: visit.isConnected ? 1 : 0,
  visit_images: visit.images,
});

/** A merchant in the visit plans. `visit_plan_status` says which marker he has. */
export function planMerchant(company: SampleCompany, isVisited = false): StoreListRecord {
  const { id, name, address, lat, lon, ownerId, todayAmount, idleDays, isPlanned } = company;
  const { monthOrders, averageOrder } = orderFigures(company);
  // In visit_plan_status idle days come before the owner: more than 12 give 3, otherwise an owner
  // gives 1 and none gives 2. The tag starts earlier, above 10, so an owned merchant with 11 idle
  // days has the tag and still marker 1. A missing status is read as 1, and a status without a
  // name shows an empty text.
  return {
    comp_type: ownerId ? 1 : 3,
    company_info: {
      company_id: id,
      name,
      person_name: company.person,
      phone: company.phone,
      address,
      distance: distanceText(distanceTo(company, { lat: HERE.latitude, lon: HERE.longitude })),
      location: { lat, lon },
      company_main_type: [{ code: company.mainType }],
      position_id: company.positionId,
      is_visit_plan: isPlanned ? 1 : 2,
      visit_plan_status: idleDays > 12 ? 3 : ownerId ? 1 : 2,
      is_visited: isVisited ? 1 : 0,
    },
    head_icon: company.isCertified
      ? undefined
      : { name: '未认证', desc: '请提醒商户完成认证', style: { bg_color: '#FEEBEB', font_color: '#FD615B' } },
    status_bar: {
      list: [
        {
          name: STORE_STATUS[company.status ?? 1] ?? '',
          style: { bg_color: '#E0F7EE', font_color: '#30C790' },
        },
      ],
    },
    tag_bar: {
      list:
        idleDays > 10
          ? [
              {
                name: '即将掉落',
                desc: `已有${idleDays}天未下单`,
                style: { bg_color: '#FFF0E5', font_color: '#FF711D' },
              },
            ]
          : [],
    },
    quota_bar: {
      list: [
        { name: '今日下单', value: todayAmount, click_url: `V-IRE/ViewOrderList?companyId=${id}` },
        { name: '未下单天数', value: idleDays, desc: '距上次下单的天数' },
        { name: '本月频次', value: monthOrders },
        { name: '客单价', value: averageOrder, desc: '近30天平均每单金额' },
      ],
    },
  };
}

/** The rows that a request with `offset` and `limit` asks for. */
export const slice = <Row>(rows: readonly Row[], { offset = 0, limit = 10 }: RequestBody) =>
  rows.slice(Number(offset), Number(offset) + Number(limit));

/** How many rows there are of each name. */
export function countBy<Row>(rows: readonly Row[], nameOf: (row: Row) => string) {
  const counts: Record<string, number> = {};
  for (const row of rows) counts[nameOf(row)] = (counts[nameOf(row)] ?? 0) + 1;
  // Names keep the order in which they first occur, unless they look like whole numbers, which
  // JavaScript puts first. The rows A, B, A give A with 2 and B with 1.
  return Object.entries(counts);
}

/** The codes that most operations know periods by, and those of the accompanied visits. */
const periodCodes = { 1: 'today', 4: 'yesterday', 2: 'week', 3: 'month' };
/**
 * The same code means different periods in the two tables: 2 is yesterday here but the week in
 * periodCodes. A caller whose request uses this table has to pass it to inPeriod.
 */
export const dateTypeCodes = { 0: 'today', 1: 'week', 2: 'yesterday', 3: 'month', 4: 'lastMonth' };

/** Tests whether a visit lies in the days that a request names, or in the period of its code. */
export function inPeriod(
  { start_date, end_date }: RequestBody,
  code?: unknown,
  codes: Record<string, string> = periodCodes,
) {
  // Dates win over the code, but only when both are given. A code that is missing or unknown falls
  // back to today. The entries of periods are functions, so the range is worked out when a request
  // comes in and not when the module loads.
  const [from, to] =
    start_date && end_date
      ? [dayjs(start_date), dayjs(end_date)]
      : (periods[codes[String(code)]] ?? periods.today)();
  // Compares whole days and includes both ends, so a visit late in the evening of the last day
  // still counts.
  return ({ begin }: SampleVisit) => !begin.isBefore(from, 'day') && !begin.isAfter(to, 'day');
}
