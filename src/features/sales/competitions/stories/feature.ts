import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { storyOperations } from './operations';

export const storiesFeature = {
  routes: {
    ViewYearSummary: salesPage(24730, () => import('./year/YearPage')),
    View66Summary: salesPage(24731, () => import('./halfYear/HalfYearPage')),
  },
  operations: storyOperations,
} satisfies SalesFeature;
