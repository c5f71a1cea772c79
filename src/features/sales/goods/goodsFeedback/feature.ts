import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { goodsFeedbackOperations } from './operations';

export const goodsFeedbackFeature = {
  routes: { ViewGoodFeedBack: salesRoute(24424, () => import('./GoodsFeedbackPage')) },
  operations: goodsFeedbackOperations,
} satisfies SalesFeature;
