import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { absenceOperations } from './operations';

export const absenceFeature = {
  routes: {
    ViewReportEntry: salesPage(24348, () => import('./AbsenceEntryPage')),
    ViewAskReport: salesPage(24349, () => import('./AbsenceFormPage')),
    ViewMineReport: salesPage(24350, () => import('./AbsenceListPage')),
  },
  operations: absenceOperations,
} satisfies SalesFeature;
