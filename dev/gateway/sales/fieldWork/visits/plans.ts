/*
 * Answers which merchants are to be visited today and tomorrow, on maps and as a list, and puts
 * merchants on the plan or takes them off. The plan of today follows from ids and owners, while
 * the plan of tomorrow follows from isPlanned, a flag on the company objects of the run that
 * addVisitPlan and dropVisitPlan set. Both plans are exported, so the team figures count by the
 * same rules. Companies leave as cards made by planMerchant, or as counted squares when the map is
 * zoomed out.
 */
import dayjs from 'dayjs';
import { visitOperations } from '#/features/sales/fieldWork/visits/operations';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import type { SampleCompany } from '#dev/samples/companies';
import { isOwn } from '#dev/samples/performance';
import type { Seller } from '#dev/samples/sellers';
import { passes } from '../../blocks';
import { companyOf } from '../../merchants/merchantDetail/shared';
import { sellersFor } from '../../whose';
import { countBy, planMerchant, slice } from './records';

/** From that zoom level on, a map shows single merchants. */
const SINGLE = 14;

/**
 * Turns '116.47,39.99' into two numbers and leaves their order to the caller: corners of the map
 * come with the longitude first, the squares in aggregated with the latitude first.
 */
const corner = (text: unknown) => String(text).split(',').map(Number);

/**
 * Merchants on the edge are inside. If a corner is missing or unreadable, its numbers are NaN or
 * undefined, the comparisons fail and no merchant is found.
 */
const isInBox = ({ lat, lon }: SampleCompany, { left_top_point, right_buttom_point }: RequestBody) => {
  const [left, top] = corner(left_top_point);
  const [right, bottom] = corner(right_buttom_point);
  return lon >= left && lon <= right && lat <= top && lat >= bottom;
};

/** Merchants of one square of the map as one figure. */
function aggregated(merchants: SampleCompany[]) {
  // Rounding to two decimals makes the square. A merchant at 39.9962, 116.4706 gets the key
  // 40.00,116.47, together with all others that round to the same pair.
  const squares = countBy(merchants, ({ lat, lon }) => `${lat.toFixed(2)},${lon.toFixed(2)}`);
  return squares.map(([square, num]) => {
    // The key is read back as the position, so a figure sits on the rounded point and not in the
    // middle of its merchants.
    const [point_lat, point_long] = corner(square);
    return { num, point_lat, point_long };
  });
}

/** The plan of today was made yesterday. */
export const plannedToday = (companies: readonly SampleCompany[], sellers: readonly Seller[]) =>
  companies.filter(company => company.id % 7 === 0 && isOwn(sellers)(company));

/** Merchants of nobody can be visited, too. */
export const plannedTomorrow = (companies: readonly SampleCompany[], sellers: readonly Seller[]) =>
  companies.filter(company => company.isPlanned && (!company.ownerId || isOwn(sellers)(company)));

/** Whom salespeople are going to visit, and whom they have visited today. */
export function planAnswers({ companies, visits }: SampleRun): Handlers {
  // Gives the merchants and not the visits, in the reverse order of the store. One who was visited
  // twice today appears twice, so callers that need him once have to drop repeats.
  const visitedToday = (sellers: readonly Seller[]) =>
    visits
      .list(
        ({ salesId, begin, byPhone, company }) =>
          !byPhone &&
          !company.isClue &&
          sellers.some(({ sales_id }) => sales_id === salesId) &&
          begin.isSame(dayjs(), 'day'),
      )
      .reverse()
      .map(({ company }) => company);

  return salesAnswersTo(visitOperations, {
    getTodayVisitMap(body, person) {
      const sellers = sellersFor(body, person);
      const visited = visitedToday(sellers);
      // Both plans are worked out for each request, because both totals are sent whichever list is
      // asked for.
      const [today, tomorrow] = [plannedToday, plannedTomorrow].map(plan => plan(companies, sellers));
      // An is_today of 2 asks for tomorrow. Otherwise visited merchants come first and the Set
      // drops repeats: visits to A, B, A and a plan of B, C give A, B, C.
      const list = Number(body.is_today) === 2 ? tomorrow : [...new Set([...visited, ...today])];
      return {
        company_list: list.map(company => planMerchant(company, visited.includes(company))),
        visited_company_list: visited.map(({ lat, lon }) => ({ company_gis_location: { lat, lon } })),
        today_plan_visit_total: today.length,
        tomorrow_plan_visit_total: tomorrow.length,
      };
    },
    getVisitPlanMap(body, person) {
      // The count of this list, before the filter blocks and the map section are applied, goes out
      // as privateSeaNum.
      const mine = companies.filter(isOwn(sellersFor(body, person)));
      const chosen = mine.filter(company =>
        passes(company, body.block_ids?.block_ids as Record<string, number[]>),
      );
      const isPublic = ({ ownerId, isClue }: SampleCompany) => !ownerId && !isClue;
      // Merchants without an owner are added after the filter blocks, so these do not apply to
      // them and total does not count them.
      const pool = Number(body.show_public) === 1 ? [...chosen, ...companies.filter(isPublic)] : chosen;
      const found = pool.filter(company => isInBox(company, body));
      // Level 13 still gives squares, level 14 gives single merchants. Both counts below ignore
      // the section of the map, so they stay the same while it is moved.
      return {
        ...(Number(body.level) < SINGLE
          ? { aggregation_list: aggregated(found) }
          : { company_list: found.map(company => planMerchant(company)) }),
        privateSeaNum: mine.length,
        total: chosen.length,
      };
    },
    getVisitPlanList(body, person) {
      // Type 1 is the plan of today; with another type, or none, the plan of tomorrow is listed.
      const plan = Number(body.visit_plan_type) === 1 ? plannedToday : plannedTomorrow;
      const found = plan(companies, sellersFor(body, person));
      return { company_list: slice(found, body).map(company => planMerchant(company)), total: found.length };
    },
    // The flag is changed on the company itself and not in a separate list, which is how
    // plannedTomorrow and the cards of planMerchant come to know of it.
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
