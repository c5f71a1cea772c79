import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { salesFiguresOperations } from './operations';

export const salesFiguresFeature = {
  routes: {
    ViewCompass: salesRoute(24540, () => import('./CompassPage')),
    ViewExcReminder: salesRoute(24541, () => import('./ReminderPage')),
    ViewSaleTrender: salesRoute(24542, () => import('./SaleTrendPage')),
    ViewCustomerTrend: salesRoute(24543, () => import('./CustomerTrendPage')),
    ViewTopSku: salesRoute(24544, () => import('./TopSkuPage')),
  },
  operations: salesFiguresOperations,
} satisfies SalesFeature;
