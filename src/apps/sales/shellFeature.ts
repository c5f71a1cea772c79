import type { SalesFeature } from '#/shell/sales/feature';
import { shellOperations } from '#/shell/sales/operations';
import { pushOperations } from '#/shell/sales/push/operations';
import { salesPage } from '#/shell/sales/salesPage';

/** What the shell itself adds to the features. */
export const shellFeature = {
  routes: { ViewPage404: salesPage(24594, () => import('#/shell/common/FallbackPage')) },
  otherPages: { ViewVirtualStore: 24595, all_page: 24596 },
  operations: { ...shellOperations, ...pushOperations },
} satisfies SalesFeature;
