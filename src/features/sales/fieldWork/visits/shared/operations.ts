import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { TeamVisits } from '../records';

/** What other features ask of the visit services as well. */
export const sharedVisitOperations = {
  /** Puts a merchant into tomorrow's plan, or takes him out of it. */
  addVisitPlan: operation<unknown, { company_id?: Id }>(),
  dropVisitPlan: operation<unknown, { company_id?: Id }>(),
  /** The visits of all salespeople whom a manager leads. */
  getSaleAll: operation<TeamVisits, { data_type: Id; page?: number }>(),
};
