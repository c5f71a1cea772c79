import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { absenceOperations } from './operations';

export const absenceFeature = {
  routes: {
    ViewReportEntry: salesRoute(24348, () => import('./AbsenceEntryPage')),
    ViewAskReport: salesRoute(24349, () => import('./AbsenceFormPage')),
    ViewMineReport: salesRoute(24350, () => import('./AbsenceListPage')),
  },
  operations: absenceOperations,
} satisfies SalesFeature;
