import { FallbackPage } from '#/shell/common/FallbackPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { shellOperations } from '#/shell/sales/operations';
import { pushOperations } from '#/shell/sales/push/operations';

/** What the shell itself adds to the features. */
export const shellFeature = {
  routes: { ViewPage404: FallbackPage },
  operations: { ...shellOperations, ...pushOperations },
} satisfies SalesFeature;
