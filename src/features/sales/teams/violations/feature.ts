/*
 * Ties three page names to numbered routes whose pages load through dynamic imports, and puts the
 * violation operations beside them; `satisfies` checks the shape but keeps the exact types.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { violationOperations } from './operations';

export const violationsFeature = {
  routes: {
    ViewViolationRecord: salesRoute(24614, () => import('./OwnViolationsPage')),
    ViewManagerViolationRecords: salesRoute(24615, () => import('./TeamViolationsPage')),
    ViewManagerViolationRecordDetail: salesRoute(24616, () => import('./SalespersonViolationsPage')),
  },
  operations: violationOperations,
} satisfies SalesFeature;
