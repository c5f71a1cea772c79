import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { absenceOperations } from './operations';

export const absenceFeature = {
  routes: {
    ViewReportEntry: lazyPage(() => import('./AbsenceEntryPage')),
    ViewAskReport: lazyPage(() => import('./AbsenceFormPage')),
    ViewMineReport: lazyPage(() => import('./AbsenceListPage')),
  },
  operations: absenceOperations,
} satisfies SalesFeature;
