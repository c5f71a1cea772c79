import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { compassOperations } from './operations';

export const compassFeature = {
  routes: {
    ViewCompass: lazyPage(() => import('./CompassPage')),
    ViewExcReminder: lazyPage(() => import('./ReminderPage')),
    ViewSaleTrender: lazyPage(() => import('./SaleTrendPage')),
    ViewCustomerTrend: lazyPage(() => import('./CustomerTrendPage')),
    ViewTopSku: lazyPage(() => import('./TopSkuPage')),
  },
  operations: compassOperations,
} satisfies SalesFeature;
