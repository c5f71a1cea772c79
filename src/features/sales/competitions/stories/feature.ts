/*
 * Ties the names of the two story pages to their modules, imported on demand, and adds the
 * stories' operations.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { storyOperations } from './operations';

export const storiesFeature = {
  routes: {
    ViewYearSummary: salesRoute(24730, () => import('./year/YearPage')),
    View66Summary: salesRoute(24731, () => import('./halfYear/HalfYearPage')),
  },
  operations: storyOperations,
} satisfies SalesFeature;
