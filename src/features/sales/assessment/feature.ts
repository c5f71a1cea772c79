import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { assessmentOperations } from './operations';

export const assessmentFeature = {
  routes: {
    ViewMyExamine: lazyPage(() => import('./AssessmentPage')),
  },
  stores: {},
  actions: {},
  operations: assessmentOperations,
} satisfies SalesFeature;
