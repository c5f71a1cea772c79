import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { pageFeedbackOperations } from './operations';

export const pageFeedbackFeature = {
  routes: { ViewDebunk: salesPage(24533, () => import('./PageFeedbackPage')) },
  operations: pageFeedbackOperations,
} satisfies SalesFeature;
