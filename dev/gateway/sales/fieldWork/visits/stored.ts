/*
 * Answers what is known of single stored visits and lets managers add accompany records and checks
 * to them. visitOf finds the visit and refuses an unknown id, so the code after it can rely on
 * having one. Additions are written to the visit objects of the run, where the lists and figures
 * find them. Building the handlers already stores two checks through addCheck, the function that
 * saveCheck uses too. Checks have no store of their own and are gathered from the visits when
 * needed.
 */
import dayjs from 'dayjs';
import { visitOperations } from '#/features/sales/fieldWork/visits/operations';
import type { CheckMenuGroup, CheckRecord } from '#/features/sales/fieldWork/visits/shared/records';
import {
  type Handlers,
  Refusal,
  type RequestBody,
  type SampleRun,
  salesAnswersTo,
} from '#dev/gateway/sample';
import { distanceText, distanceTo } from '#dev/samples/companies';
import { timesOf } from '#dev/samples/dates';
import { type SampleSalesperson, salespeople } from '#dev/samples/salespeople';
import { keyPersonVisit, phoneVisitRecord, sellerOf, slice, visitRecord } from './records';

/**
 * saveAccompRecord translates the keys that a manager picks with the first two menus and stores
 * the texts, so a text changed here does not reach records already saved.
 */
const accompanyMenus = {
  accompReasonMenu: { 1: '重点商户', 2: '新人带教', 3: '客诉处理' },
  proposalMenu: { 1: '多介绍新品', 2: '提高拜访频次', 3: '熟悉活动规则' },
  companyProblemMenu: { 1: '价格偏高', 2: '品类不全', 3: '送货不及时', none: '无' },
};

/**
 * Values have to be unique across both groups, because chosenItems tests each group against the
 * same list of picked values.
 */
const checkMenu: CheckMenuGroup[] = [
  {
    check_name: '拜访真实性',
    menu: [
      { value: 11, name: '真实有效' },
      { value: 12, name: '未到店' },
      { value: 13, name: '照片不符' },
    ],
  },
  {
    check_name: '拜访质量',
    menu: [
      { value: 21, name: '内容详实' },
      { value: 22, name: '内容过于简单' },
    ],
  },
];

/**
 * Sorts the picked values under their headings and drops headings without any. For 11 and 22 both
 * groups remain with one item each, for 11 alone just the first. Values sent as text match too,
 * and no values give an empty list.
 */
const chosenItems = (values: unknown[] = []): CheckRecord['check_content'] =>
  checkMenu
    .map(({ check_name, menu = [] }) => ({
      name: check_name,
      content: menu.filter(({ value }) => values.map(Number).includes(Number(value))),
    }))
    .filter(({ content }) => content.length > 0);

/** What is known of stored visits, and what managers add. */
export function storedVisitAnswers({ visits, customerVisits }: SampleRun): Handlers {
  /** A position has to be taken twice before the first accompanied visit is stored. */
  let isPositionDoubted = true;

  function visitOf(id: unknown) {
    const visit = visits.find(id);
    if (!visit) throw new Refusal('拜访记录不存在');
    return visit;
  }
  // The customer visits are searched first, with the id as text. Only an id that is not among them
  // goes to visitOf, which refuses it if the run does not know it either.
  const keyPersonVisitOf = ({ id }: { id?: unknown }) =>
    customerVisits.get(String(id)) ?? keyPersonVisit(visitOf(id));
  // Gathered anew at each call, so a check is in the lists as soon as it is stored.
  const allChecks = () => visits.list(({ checks }) => checks.length > 0).flatMap(({ checks }) => checks);

  function addCheck(body: RequestBody, { sales_name }: SampleSalesperson) {
    const visit = visitOf(body.visit_id);
    // The number of checks so far gives the next id: 9000 with none, then 9001. The ids stay
    // unique only as long as no check is removed.
    const id = 9_000 + allChecks().length;
    const { lat, lon } = body.point ?? {};
    // A distance that comes out as 0 or NaN is falsy and leaves check_distance empty.
    const kilometres = distanceTo(visit.company, { lat, lon });
    // The check keeps two names apart: check_bd_name is the person who sends it, visit_bd_name the
    // one who made the visit.
    visit.checks.push({
      id,
      check_id: id,
      visit_id: visit.id,
      company_id: visit.company.id,
      company_name: visit.company.name,
      c_t: dayjs().format('YYYY-MM-DD HH:mm'),
      check_address: body.gis_address,
      check_distance: kilometres ? distanceText(kilometres) : '',
      check_bd_name: sales_name,
      visit_bd_name: sellerOf(visit.salesId)?.sales_name,
      accompany_name: visit.manager,
      check_desc: body.check_desc,
      check_images: body.check_images,
      check_content: chosenItems(body.check_content),
    });
  }
  // Both visits have to exist in the run, or visitOf throws and no handlers are built. The order
  // matters as well: if there were no checks before, 70000 gets check 9000 and 70004 gets 9001.
  for (const visit_id of [70_000, 70_004]) {
    // The point is shifted a little from the merchant's own position, since a distance of 0 would
    // give a check without a distance.
    const { lat, lon, address } = visitOf(visit_id).company;
    addCheck(
      {
        visit_id,
        point: { lat, lon: lon + 0.0004 },
        gis_address: address,
        check_desc: '已与老板核对',
        check_images: [`store_${visitOf(visit_id).company.id}`],
        check_content: [11, 21],
      },
      salespeople[1],
    );
  }

  return salesAnswersTo(visitOperations, {
    getVisitRecordById: ({ record_id }) => visitRecord(visitOf(record_id)),
    getAccompRecordById: ({ id }) => ({ visit: visitRecord(visitOf(id)), accomp: visitOf(id).accompany }),
    getByVisitId: ({ visit_id }) => ({ rows: [phoneVisitRecord(visitOf(visit_id))] }),
    getVisitKpRecordById: keyPersonVisitOf,
    getKpTeleByVisitId: keyPersonVisitOf,
    getOpList({ comp_id, date_key, all_visit }) {
      // Of the day that a link names, or of the last visit.
      const [visit] = visits.list(
        ({ company, begin, byPhone }) =>
          !byPhone && company.id === Number(comp_id) && (!date_key || begin.isSame(String(date_key), 'day')),
      );
      // Without a visit the day comes from the request. If that names none either,
      // dayjs(undefined) gives the present moment.
      const day = visit?.begin ?? dayjs(date_key);
      const [first, last] = timesOf(day, 2, 'YYYY-MM-DD HH:mm');
      const elsewhere = [
        { date_key: first, event_type: '商品推荐', extend_desc: '推荐了3个商品', is_visit: '未到店' },
        { date_key: last, event_type: '调价', extend_desc: '提报一级大豆油调价', is_visit: '未到店' },
      ];
      // The event during the visit is added only if a visit was found and all_visit is 1;
      // otherwise the two events from elsewhere are the whole answer.
      if (!visit || Number(all_visit) !== 1) return { record_list: elsewhere };
      const there = {
        date_key: day.format('YYYY-MM-DD HH:mm'),
        event_type: '优惠券',
        extend_desc: '发放满300减20元券',
        is_visit: '拜访中',
      };
      // With year, month, day, hour and minute in this order and padded, sorting as text is
      // sorting by time.
      const record_list = [there, ...elsewhere].sort((one, other) =>
        one.date_key.localeCompare(other.date_key),
      );
      return { record_list };
    },

    getAccompMenus: () => accompanyMenus,
    saveAccompRecord(body, person) {
      // The first attempt is answered with 9001 and stores nothing. The flag belongs to all visits
      // of these handlers together, so after one such answer the records of other visits are
      // accepted at once.
      if (isPositionDoubted) {
        isPositionDoubted = false;
        return { code: 9001, msg: '定位与商户距离较远，请刷新定位后重试' };
      }
      // Without keys the result is an empty text; several texts are joined in the order in which
      // the keys were sent.
      const labels = (keys: string[] = [], menu: Record<string, string>) =>
        keys.map(key => menu[key]).join('、');
      // Saving again replaces the earlier record. Once it is set, visitRecord reports
      // accomp_status 1 and the visit counts as done among the accompanied ones.
      visitOf(body.visit_id).accompany = {
        accomp_name: person.sales_name,
        accomp_time: dayjs().format('YYYY-MM-DD HH:mm'),
        gis_address: body.gis_address,
        accomp_reason: labels(body.reason, accompanyMenus.accompReasonMenu),
        accomp_proposal: labels(body.proposal, accompanyMenus.proposalMenu),
        imgs: body.imgs,
      };
      return { code: 0 };
    },

    getCheckMenu: () => checkMenu,
    saveCheck(body, person) {
      addCheck(body, person);
      return {};
    },
    // The first position of the sender decides about the button, which role code 112 does not get.
    // An unknown visit is not refused here but has an empty list of checks.
    getVisitChecks: ({ visit_id }, person) => ({
      isShowButton: Number(person.positions[0].role_code) !== 112,
      checkList: visits.find(visit_id)?.checks ?? [],
    }),
    // An unknown check gives an empty object and no refusal.
    getCheckDetail: ({ check_id }) => allChecks().find(check => check.check_id === Number(check_id)) ?? {},
    getCheckList(body: RequestBody) {
      // The time is cut off before comparing. As text, a day with a time sorts behind the bare
      // day, so the checks of the last day would drop out. If a bound is missing, the comparison
      // is false and the list is empty.
      const list = allChecks().filter(({ c_t }) => {
        const day = dayjs(c_t).format('YYYY-MM-DD');
        return day >= body.start_date && day <= body.end_date;
      });
      return { list: slice(list, body), total: list.length };
    },
  });
}
