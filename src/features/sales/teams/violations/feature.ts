import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { violationOperations } from './operations';

export const violationsFeature = {
  routes: {
    ViewViolationRecord: salesPage(24614, () => import('./OwnViolationsPage')),
    ViewManagerViolationRecords: salesPage(24615, () => import('./TeamViolationsPage')),
    ViewManagerViolationRecordDetail: salesPage(24616, () => import('./SalespersonViolationsPage')),
  },
  operations: violationOperations,
} satisfies SalesFeature;
