import type { SalesFeature } from '#/shell/sales/feature';
import { shellOperations } from '#/shell/sales/operations';
import { pushOperations } from '#/shell/sales/push/operations';
import { salesRoute } from '#/shell/sales/salesRoute';

/** What the shell itself adds to the features. */
export const shellFeature = {
  routes: { ViewPage404: salesRoute(24594, () => import('#/shell/common/FallbackPage')) },
  otherPages: { ViewVirtualStore: 24595, all_page: 24596 },
  operations: { ...shellOperations, ...pushOperations },
} satisfies SalesFeature;
