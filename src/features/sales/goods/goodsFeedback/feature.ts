import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { goodsFeedbackOperations } from './operations';

export const goodsFeedbackFeature = {
  routes: { ViewGoodFeedBack: salesPage(24424, () => import('./GoodsFeedbackPage')) },
  operations: goodsFeedbackOperations,
} satisfies SalesFeature;
