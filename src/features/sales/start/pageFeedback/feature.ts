import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { pageFeedbackOperations } from './operations';

export const pageFeedbackFeature = {
  routes: { ViewDebunk: salesRoute(24533, () => import('./PageFeedbackPage')) },
  operations: pageFeedbackOperations,
} satisfies SalesFeature;
