import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { goodsFeedbackOperations } from './operations';

export const goodsFeedbackFeature = {
  routes: { ViewGoodFeedBack: lazyPage(() => import('./GoodsFeedbackPage')) },
  operations: goodsFeedbackOperations,
} satisfies SalesFeature;
