import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { pageFeedbackOperations } from './operations';

export const pageFeedbackFeature = {
  routes: { ViewDebunk: lazyPage(() => import('./PageFeedbackPage')) },
  operations: pageFeedbackOperations,
} satisfies SalesFeature;
