/*
 * Answers the requests that read visits in bulk: lists, counts, team figures, map points and
 * accompanied visits. A handler usually settles with sellersFor whose visits a request covers,
 * filters the visits of the run by period and by these sellers, and shapes what is left with the
 * record helpers. ofPeriod does the filtering for store visits and calls, accompanied for visits
 * with a manager. Totals are taken before the rows are cut to a page. The handlers here store
 * nothing in the run.
 */
import { visitOperations } from '#/features/sales/fieldWork/visits/operations';
import { type Handlers, pageOf, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { isOwn } from '#dev/samples/performance';
import { type SampleSalesperson, salespeople } from '#dev/samples/salespeople';
import { managersOf, nameFields, type Seller } from '#dev/samples/sellers';
import { isDoubted, minutesOf, type SampleVisit } from '#dev/samples/visits';
import { sellersFor } from '../../whose';
import { plannedToday, plannedTomorrow } from './plans';
import { countBy, dateTypeCodes, inPeriod, phoneVisitRecord, sellerOf, slice, visitRecord } from './records';

/**
 * Rounds to a whole number. An empty list gives 0, where the division 0 / 0 would give NaN, so a
 * team without visits still gets a figure.
 */
const average = (numbers: number[]) =>
  numbers.length ? Math.round(numbers.reduce((sum, number) => sum + number, 0) / numbers.length) : 0;

/** How often a salesperson worked for the merchant of a visit without being there. */
const toolsOf = (visit: SampleVisit) => visit.id % 4;

/**
 * The Set compares company objects, not ids, so this relies on all visits to a merchant sharing
 * one object. Three visits to two merchants give 2.
 */
const merchantsOf = (list: SampleVisit[]) => new Set(list.map(({ company }) => company)).size;

/** The visits of a period, of one salesperson or of a team. */
export function figureAnswers({ companies, visits }: SampleRun): Handlers {
  // Keeps the order of the list that it is given, and works on any list, so a team's visits can be
  // narrowed further to one member.
  const of = (sellers: readonly Seller[], list: SampleVisit[]) =>
    list.filter(visit => sellers.some(({ sales_id }) => sales_id === visit.salesId));
  // A visit counts when its kind equals byPhone, its company is no clue and its day lies in the
  // period. The code is a parameter of its own because operations send it under different names,
  // data_type or date_type.
  const ofPeriod = (body: RequestBody, person: SampleSalesperson, code: unknown, byPhone: boolean) => {
    const isThen = inPeriod(body, code);
    return of(
      sellersFor(body, person),
      visits.list(visit => visit.byPhone === byPhone && !visit.company.isClue && isThen(visit)),
    );
  };
  /** The visits to which a manager came along, among those that the sender may see. */
  const accompanied = ({ date_type, positionId }: RequestBody, person: SampleSalesperson) => {
    // The empty body keeps start_date and end_date out, so date_type alone decides. It is read
    // with the second table of codes, in which 1 is the week and not today.
    const isThen = inPeriod({}, date_type, dateTypeCodes);
    // Just positionId is handed on, so other fields of the request have no say in whose visits are
    // taken.
    return of(
      sellersFor({ positionId }, person),
      visits.list(visit => visit.manager !== undefined && isThen(visit)),
    );
  };

  return salesAnswersTo(visitOperations, {
    getSaleRecordList(body, person) {
      // With is_unusual at 1 the doubted visits stay. For another value, or none at all, the first
      // test is already true and lets each visit pass.
      const found = ofPeriod(body, person, body.data_type, false).filter(
        visit => Number(body.is_unusual) !== 1 || isDoubted(visit),
      );
      // The count is of all visits found, the list is one slice of them. With 23 visits and a
      // limit of 10 the count stays 23 on each page.
      return { list: slice(found, body).map(visitRecord), count: { dates: found.length } };
    },
    getSalerVisitList: (body, person) => ({
      list: slice(ofPeriod(body, person, body.date_type, true), body).map(phoneVisitRecord),
    }),
    getSalerVisitCountData(body, person) {
      const found = ofPeriod(body, person, body.date_type, true);
      // The average covers connected calls only. If 5 calls were made and the 3 connected ones
      // took 2, 4 and 6 minutes, the values sent are 5, 3 and 4.
      const connected = found.filter(({ isConnected }) => isConnected);
      return [
        { name_cn: '拨打数', value: found.length },
        { name_cn: '接通数', value: connected.length },
        { name_cn: '平均时长(分)', value: average(connected.map(minutesOf)) },
      ];
    },
    getBdUseToolsGroupList(body, person) {
      // Grouped by company, the period and the sellers decide. Otherwise all store visits to the
      // merchant in comp_id are taken, whatever their day or salesperson.
      const found =
        body.groupby === 'company'
          ? ofPeriod(body, person, body.data_type, false)
          : visits.list(({ company, byPhone }) => !byPhone && company.id === Number(body.comp_id));
      // toolsOf doubles as the filter: a result of 0 is falsy and drops the visit. An id of 70002
      // leaves 2 when divided by 4, so that visit stays with event_num 2 and the first two tool
      // names.
      const rows = found.filter(toolsOf).map(visit => ({
        ...visitRecord(visit),
        company_id: visit.company.id,
        company_name: visit.company.name,
        event_num: toolsOf(visit),
        tools_name: ['商品推荐', '优惠券', '调价'].slice(0, toolsOf(visit)).join('、'),
      }));
      return {
        record_list: pageOf(rows, { pageNum: body.page, pageSize: body.size }),
        total_count: rows.length,
      };
    },
    // No code is passed, so the period is today unless the body names both dates. Reversing in
    // place is fine here, because ofPeriod returns a fresh array and not the one that the run
    // holds.
    getVisitMap: (body, person) =>
      ofPeriod(body, person, undefined, false)
        .reverse()
        .map(({ id, position, company: { lat, lon } }) => ({
          visit_id: id,
          visit_gis_location: position,
          company_gis_location: { lat, lon },
        })),

    getSaleAll(body, person) {
      const team = sellersFor(body, person);
      // The visits of the period are read once for the whole team. figuresOf then narrows them for
      // each member, so the rows and the totals rest on the same visits.
      const all = ofPeriod(body, person, body.data_type, false);
      // A team without merchants counts as having 1, which keeps the rates below from dividing by
      // 0.
      const merchants = companies.filter(isOwn(team)).length || 1;
      const figuresOf = (sellers: Seller[]) => {
        const visited = of(sellers, all);
        // Planned merchants are matched to visits as objects, so plans and visits have to refer to
        // the same company objects of the run.
        const today = plannedToday(companies, sellers);
        return {
          count: visited.length,
          avg_visit_time: average(visited.map(minutesOf)),
          unvisit_op_num: visited.reduce((sum, visit) => sum + toolsOf(visit), 0),
          unusual_num: visited.filter(isDoubted).length,
          today_visit_plan_count: today.length,
          visited_in_plan: today.filter(company => visited.some(visit => visit.company === company)).length,
          tomorrow_visit_plan_count: plannedTomorrow(companies, sellers).length,
        };
      };
      // Three figures go out under other names and are taken apart here. What remains, the doubted
      // visits and the plan counts, is spread into visit_count under its own names.
      const { count, avg_visit_time, unvisit_op_num, ...plans } = figuresOf(team);
      // The first page carries the rows of the whole team, busiest first, and later pages carry
      // none, though the totals are sent each time. The rates count distinct merchants, not
      // visits: 12 visits to 8 merchants, with 40 in the team's hands, give 20.
      return {
        saleVisitInfos:
          Number(body.page ?? 1) > 1
            ? []
            : team
                .map(seller => ({
                  ...nameFields(seller),
                  role_name: seller.role_name,
                  ...figuresOf([seller]),
                }))
                .sort((one, other) => other.count - one.count),
        visit_count: {
          sum_visit_num_rate: Math.round((100 * merchantsOf(all)) / merchants),
          sum_avg_visit_time: avg_visit_time,
          sum_unvisit_op_num: unvisit_op_num,
          unvisit_op_num_rate: Math.round((100 * merchantsOf(all.filter(toolsOf))) / merchants),
          ...plans,
        },
        all_num: count,
        sale_num: team.length,
        circle: countBy(all, ({ reason }) => reason || '未填写').map(([name, num]) => ({ name, num })),
      };
    },
    getTeleVisitUserDataList(body, person) {
      const calls = ofPeriod(body, person, body.date_type, true);
      // Rows are made from the sellers and not from the calls, so a seller without calls keeps a
      // row with 0.
      const rows = sellersFor(body, person).map(seller => ({
        ...nameFields(seller),
        role_name: seller.role_name,
        call_num: of([seller], calls).length,
      }));
      // The value is the number of calls of the team, not the number of rows, and is the same on
      // each page.
      return { list: slice(rows, body), count_quota: { value: calls.length } };
    },

    // The names under en fit the tests in getVisitRecordList, which looks for kp_ at the start and
    // tele anywhere. A renamed tab that breaks this pattern would select the wrong kind of visits.
    getVisitListTabs: () => [
      { name: '到店拜访', en: 'com_visit_overview' },
      { name: '电话拜访', en: 'com_visit_tele_overview' },
      { name: 'KP拜访', en: 'kp_visit_overview' },
      { name: 'KP电话', en: 'kp_visit_tele_overview' },
    ],
    getVisitRecordList(body, person) {
      // Without a flag the empty text neither contains tele nor starts with kp_, which selects
      // store visits to merchants.
      const { navigateFlag = '' } = body;
      // Only the dates in the body can widen this period; with no code passed it is today
      // otherwise.
      const isThen = inPeriod(body);
      const found = of(
        sellersFor(body, person),
        visits.list(
          visit =>
            visit.byPhone === navigateFlag.includes('tele') &&
            // Key persons stand behind places that are no merchants yet.
            Boolean(visit.company.isClue) === navigateFlag.startsWith('kp_') &&
            isThen(visit),
        ),
      );
      // The first page is asked for as 0, the one after it as 2.
      const page = { pageNum: Math.max(1, Number(body.page)), pageSize: Number(body.pagesize) || 15 };
      return {
        list: pageOf(found, page).map(visit => ({
          id: visit.id,
          company_id: visit.company.id,
          company_name: visit.company.name,
          c_t: visit.begin.format('YYYY-MM-DD HH:mm'),
          visit_reason: visit.reason,
          comment: visit.content,
          company_images: visit.images,
          bd_name: sellerOf(visit.salesId)?.sales_name,
          status: visit.isConnected ? 1 : 0,
        })),
        total: found.length,
      };
    },

    getNewAccompanyList(body, person) {
      const all = accompanied(body, person);
      // Used for the totals and for each leader alike. The second figure counts visits that have
      // an accompany record, and the third counts distinct salespeople, not managers.
      const figures = (list: SampleVisit[]) => [
        { quota_item_name: '陪访数', quota_item_value: list.length },
        { quota_item_name: '已完成', quota_item_value: list.filter(({ accompany }) => accompany).length },
        { quota_item_name: '陪访人数', quota_item_value: new Set(list.map(({ salesId }) => salesId)).size },
        { quota_item_name: '商户数', quota_item_value: merchantsOf(list) },
      ];
      // At most one manager is taken per seller, the first that managersOf gives. A seller without
      // managers adds nothing.
      const leaders = sellersFor(body, person).flatMap(seller => managersOf(seller).slice(0, 1));
      // Sellers of one team often share a leader, so only his first entry is kept. For the ids 5,
      // 5, 8 findIndex gives 0, 0, 2, and the second entry falls out because its own index is 1.
      const rows = leaders
        .filter(({ sales_id }, index) => leaders.findIndex(one => one.sales_id === sales_id) === index)
        .map(({ sales_name, role_name, position_id }) => ({
          manager_bd_name: sales_name,
          role_name,
          manager_position_id: position_id,
          accompany_visit_quota_data: figures(all.filter(({ manager }) => manager === sales_name)),
        }));
      return { base_data: figures(all), accompany_visit_list: slice(rows, body) };
    },
    getAccompList(body, person) {
      if (body.accomp_id) {
        const who = sellerOf(body.accomp_id);
        // The chosen person's visits count whether he came along or was the one accompanied, and
        // no period applies. For an unknown id who is undefined; the test that manager is set
        // comes first, so visits without a manager do not match it by accident.
        const found = visits.list(
          ({ manager, salesId }) =>
            manager !== undefined && (manager === who?.sales_name || salesId === who?.sales_id),
        );
        return { list: slice(found, body).map(visitRecord), count: { dates: found.length } };
      }
      // A negative status asks for all accompanied visits, 1 for those with an accompany record,
      // and another value such as 0 for those still without one.
      const wanted = Number(body.accomp_status);
      // The request names a position, but a visit holds the name of its manager, so the position
      // has to be turned into a person first.
      const leader = salespeople.find(({ positions }) =>
        positions.some(({ position_id }) => position_id === Number(body.mock_position_id)),
      );
      // If no one holds the position, leader is undefined and nothing matches, since accompanied
      // has already left out visits without a manager.
      const found = accompanied(body, person).filter(
        ({ manager, accompany }) =>
          manager === leader?.sales_name && (wanted < 0 || Boolean(accompany) === (wanted === 1)),
      );
      return { list: slice(found, body).map(visitRecord), co: { dates: found.length } };
    },
  });
}
