import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { compassOperations } from './operations';

export const compassFeature = {
  routes: {
    ViewCompass: salesPage(24540, () => import('./CompassPage')),
    ViewExcReminder: salesPage(24541, () => import('./ReminderPage')),
    ViewSaleTrender: salesPage(24542, () => import('./SaleTrendPage')),
    ViewCustomerTrend: salesPage(24543, () => import('./CustomerTrendPage')),
    ViewTopSku: salesPage(24544, () => import('./TopSkuPage')),
  },
  operations: compassOperations,
} satisfies SalesFeature;
