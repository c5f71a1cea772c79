import { visitOperations } from '#/features/sales/fieldWork/visits/operations';
import { type Handlers, pageOf, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { salespeople } from '#dev/samples/salespeople';
import { isDoubted, minutesOf, type SampleVisit } from '#dev/samples/visits';
import {
  countBy,
  dateTypeCodes,
  dayFields,
  inPeriod,
  phoneVisitRecord,
  positionOf,
  sellerOf,
  slice,
  visitRecord,
} from './records';

const sellers = salespeople.filter(({ positions }) => positions.some(({ role_code }) => role_code === 112));
const managers = salespeople.slice(1, 3);

const average = (numbers: number[]) =>
  numbers.length ? Math.round(numbers.reduce((sum, number) => sum + number, 0) / numbers.length) : 0;

/** How often a salesperson worked for a merchant without being there. */
const toolsOf = (visit: SampleVisit) => 1 + (visit.id % 4);

const bySalesperson = (position: unknown) =>
  salespeople.find(({ positions }) => positions.some(one => Number(one.position_id) === Number(position)));

/** The visits of a period, of one salesperson or of a team. */
export function figureAnswers({ companies, visits }: SampleRun): Handlers {
  const ofPeriod = (body: RequestBody, code: unknown, byPhone: boolean, codes?: Record<string, string>) => {
    const isThen = inPeriod(body, code, codes);
    return visits.list(visit => visit.byPhone === byPhone && !visit.company.isClue && isThen(visit));
  };
  const of = (list: SampleVisit[], salesId: unknown) =>
    list.filter(visit => visit.salesId === Number(salesId));

  return salesAnswersTo(visitOperations, {
    getSaleRecordList(body, person) {
      const found = of(ofPeriod(body, body.data_type, false), body.mock_bd_id ?? person.sales_id).filter(
        visit => Number(body.is_unusual) !== 1 || isDoubted(visit),
      );
      return { list: slice(found, body).map(visitRecord), count: { dates: found.length } };
    },
    getSalerVisitList(body, person) {
      const seller = bySalesperson(body.mock_position_id) ?? person;
      const found = of(ofPeriod(body, body.date_type, true), seller.sales_id);
      return { list: slice(found, body).map(phoneVisitRecord) };
    },
    getSalerVisitCountData(body, person) {
      const seller = bySalesperson(body.mock_position_id) ?? person;
      const found = of(ofPeriod(body, body.date_type, true), seller.sales_id);
      const connected = found.filter(({ isConnected }) => isConnected);
      return [
        { name_cn: '拨打数', value: found.length },
        { name_cn: '接通数', value: connected.length },
        { name_cn: '平均时长(分)', value: average(connected.map(minutesOf)) },
      ];
    },
    getBdUseToolsGroupList(body, person) {
      const isByCompany = body.groupby === 'company';
      const found = isByCompany
        ? of(ofPeriod(body, body.data_type, false), body.mock_bd_id ?? person.sales_id)
        : visits.list(({ company, byPhone }) => !byPhone && company.id === Number(body.comp_id));
      const rows = found.map(visit => ({
        company_id: visit.company.id,
        company_name: visit.company.name,
        ...dayFields(visit),
        bd_id: visit.salesId,
        bd_name: sellerOf(visit.salesId)?.sales_name,
        position_id: positionOf(visit.salesId),
        event_num: toolsOf(visit),
        tools_name: ['商品推荐', '优惠券', '调价', '打标签'].slice(0, toolsOf(visit)).join('、'),
      }));
      return {
        record_list: pageOf(rows, { pageNum: body.page, pageSize: body.size }),
        total_count: rows.length,
      };
    },
    getVisitMap: (body, person) =>
      of(ofPeriod(body, undefined, false), body.mock_bd_id ?? person.sales_id)
        .reverse()
        .map(({ id, position, company: { lat, lon } }) => ({
          visit_id: id,
          visit_gis_location: position,
          company_gis_location: { lat, lon },
        })),

    getSaleAll(body) {
      const all = ofPeriod(body, body.data_type, false);
      const own = (salesId: number) => companies.filter(({ ownerId }) => ownerId === salesId);
      const planned = (salesId: number) => ({
        today_visit_plan_count: own(salesId).filter(({ id }) => id % 7 === 0).length,
        visited_in_plan: of(all, salesId).filter(({ company }) => company.id % 7 === 0).length,
        tomorrow_visit_plan_count: own(salesId).filter(({ isPlanned }) => isPlanned).length,
      });
      const rows = sellers.map(({ sales_id, sales_name, positions: [{ role_code, role_name }] }) => {
        const visited = of(all, sales_id);
        return {
          bd_id: sales_id,
          bd_name: sales_name,
          position_id: positionOf(sales_id),
          role_code,
          role_name,
          count: visited.length,
          avg_visit_time: average(visited.map(minutesOf)),
          unvisit_op_num: visited.reduce((sum, visit) => sum + toolsOf(visit), 0),
          unusual_num: visited.filter(isDoubted).length,
          ...planned(sales_id),
        };
      });
      const sum = (key: 'unvisit_op_num' | keyof ReturnType<typeof planned>) =>
        rows.reduce((total, row) => total + row[key], 0);
      const merchants = companies.filter(({ ownerId }) => ownerId).length;
      const covered = new Set(all.map(({ company }) => company.id)).size;
      return {
        saleVisitInfos: Number(body.page ?? 1) > 1 ? [] : rows.sort((one, other) => other.count - one.count),
        visit_count: {
          sum_visit_num_rate: Math.round((covered / merchants) * 100),
          sum_avg_visit_time: average(all.map(minutesOf)),
          sum_unvisit_op_num: sum('unvisit_op_num'),
          unvisit_op_num_rate: Math.round((covered / merchants) * 60),
          today_visit_plan_count: sum('today_visit_plan_count'),
          visited_in_plan: sum('visited_in_plan'),
          tomorrow_visit_plan_count: sum('tomorrow_visit_plan_count'),
        },
        all_num: all.length,
        sale_num: sellers.length,
        circle: countBy(all, ({ reason }) => reason || '未填写').map(([name, num]) => ({ name, num })),
      };
    },
    getTeleVisitUserDataList(body) {
      const calls = ofPeriod(body, body.date_type, true);
      const rows = sellers.map(({ sales_id, sales_name, positions: [{ role_code, role_name }] }) => ({
        bd_id: sales_id,
        bd_name: sales_name,
        position_id: positionOf(sales_id),
        role_code,
        role_name,
        call_num: of(calls, sales_id).length,
      }));
      return { list: slice(rows, body), count_quota: { value: calls.length } };
    },

    getVisitListTabs: () => [
      { name: '到店拜访', en: 'com_visit_overview' },
      { name: '电话拜访', en: 'com_visit_tele_overview' },
      { name: 'KP拜访', en: 'kp_visit_overview' },
      { name: 'KP电话', en: 'kp_visit_tele_overview' },
    ],
    getVisitRecordList(body, person) {
      const seller = bySalesperson(body.mock_position_id) ?? person;
      const { navigateFlag = '' } = body;
      const isThen = inPeriod(body);
      const found = visits.list(
        visit =>
          visit.byPhone === navigateFlag.includes('tele') &&
          // Key persons stand behind places that are no merchants yet.
          Boolean(visit.company.isClue) === navigateFlag.startsWith('kp_') &&
          visit.salesId === seller.sales_id &&
          isThen(visit),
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

    getNewAccompanyList(body) {
      const accompanied = ofPeriod({}, body.date_type, false, dateTypeCodes).filter(({ manager }) => manager);
      const figures = (list: SampleVisit[]) => [
        { quota_item_name: '陪访数', quota_item_value: list.length },
        { quota_item_name: '已完成', quota_item_value: list.filter(({ accompany }) => accompany).length },
        { quota_item_name: '陪访人数', quota_item_value: new Set(list.map(({ salesId }) => salesId)).size },
        { quota_item_name: '商户数', quota_item_value: new Set(list.map(({ company }) => company.id)).size },
      ];
      const rows = managers.map(({ sales_name, positions: [{ role_name, position_id }] }) => ({
        manager_bd_name: sales_name,
        role_name,
        manager_position_id: position_id,
        accompany_visit_quota_data: figures(accompanied.filter(({ manager }) => manager === sales_name)),
      }));
      return { base_data: figures(accompanied), accompany_visit_list: slice(rows, body) };
    },
    getAccompList(body) {
      if (body.accomp_id) {
        const who = sellerOf(body.accomp_id);
        const found = visits.list(
          ({ manager, salesId }) =>
            manager !== undefined && (manager === who?.sales_name || salesId === who?.sales_id),
        );
        return { list: slice(found, body).map(visitRecord), count: { dates: found.length } };
      }
      const manager = bySalesperson(body.mock_position_id)?.sales_name;
      const wanted = Number(body.accomp_status);
      const found = ofPeriod({}, body.date_type, false, dateTypeCodes).filter(
        visit => visit.manager === manager && (wanted < 0 || Boolean(visit.accompany) === (wanted === 1)),
      );
      return { list: slice(found, body).map(visitRecord), co: { dates: found.length } };
    },
  });
}
