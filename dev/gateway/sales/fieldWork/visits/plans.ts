import dayjs from 'dayjs';
import { visitOperations } from '#/features/sales/fieldWork/visits/operations';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { passes } from '../../blocks';
import { companyOf, isOwn } from '../../merchants/merchantDetail/shared';
import { countBy, planMerchant, slice } from './records';

/** From that zoom level on, a map shows single merchants. */
const SINGLE = 14;

const corner = (text: unknown) => String(text).split(',').map(Number);

const isInBox = ({ lat, lon }: SampleCompany, { left_top_point, right_buttom_point }: RequestBody) => {
  const [left, top] = corner(left_top_point);
  const [right, bottom] = corner(right_buttom_point);
  return lon >= left && lon <= right && lat <= top && lat >= bottom;
};

/** Merchants of one square of the map as one figure. */
function aggregated(merchants: SampleCompany[]) {
  const squares = countBy(merchants, ({ lat, lon }) => `${lat.toFixed(2)},${lon.toFixed(2)}`);
  return squares.map(([square, num]) => {
    const [point_lat, point_long] = corner(square);
    return { num, point_lat, point_long };
  });
}

/** Whom salespeople are going to visit, and whom they have visited today. */
export function planAnswers({ companies, visits }: SampleRun): Handlers {
  const own = (body: RequestBody, person: SampleSalesperson) =>
    companies.filter(company => isOwn(company, body, person));
  const visitsOfToday = (body: RequestBody, person: SampleSalesperson) =>
    visits
      .list(
        ({ salesId, begin, byPhone, company }) =>
          !byPhone &&
          !company.isClue &&
          salesId === Number(body.mock_bd_id ?? person.sales_id) &&
          begin.isSame(dayjs(), 'day'),
      )
      .reverse();
  /** The plan of today was made yesterday. */
  const plannedToday = (body: RequestBody, person: SampleSalesperson) =>
    own(body, person).filter(({ id }) => id % 7 === 0);
  /** Merchants of nobody can be visited, too. */
  const plannedTomorrow = (body: RequestBody, person: SampleSalesperson) =>
    companies.filter(company => company.isPlanned && (!company.ownerId || isOwn(company, body, person)));

  return salesAnswersTo(visitOperations, {
    getTodayVisitMap(body, person) {
      const visited = visitsOfToday(body, person);
      const [today, tomorrow] = [plannedToday(body, person), plannedTomorrow(body, person)];
      const shown = Number(body.is_today) === 2 ? tomorrow : today;
      const visitedToo = visited.map(({ company }) => company);
      const list = Number(body.is_today) === 2 ? shown : [...new Set([...visitedToo, ...shown])];
      return {
        company_list: list.map(company => planMerchant(company, visitedToo.includes(company))),
        visited_company_list: visitedToo.map(({ lat, lon }) => ({ company_gis_location: { lat, lon } })),
        today_plan_visit_total: today.length,
        tomorrow_plan_visit_total: tomorrow.length,
      };
    },
    getVisitPlanMap(body, person) {
      const mine = own(body, person);
      const chosen = mine.filter(company =>
        passes(company, body.block_ids?.block_ids as Record<string, number[]>),
      );
      const isPublic = ({ ownerId, isClue }: SampleCompany) => !ownerId && !isClue;
      const pool = Number(body.show_public) === 1 ? [...chosen, ...companies.filter(isPublic)] : chosen;
      const found = pool.filter(company => isInBox(company, body));
      return {
        ...(Number(body.level) < SINGLE
          ? { aggregation_list: aggregated(found) }
          : { company_list: found.map(company => planMerchant(company)) }),
        privateSeaNum: mine.length,
        total: chosen.length,
      };
    },
    getVisitPlanList(body, person) {
      const plan = Number(body.visit_plan_type) === 1 ? plannedToday : plannedTomorrow;
      const found = plan(body, person);
      return { company_list: slice(found, body).map(company => planMerchant(company)), total: found.length };
    },
    addVisitPlan(body) {
      companyOf(companies, body).isPlanned = true;
      return {};
    },
    dropVisitPlan(body) {
      companyOf(companies, body).isPlanned = false;
      return {};
    },
  });
}
