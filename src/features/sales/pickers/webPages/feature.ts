/*
 * Ties two route names to page classes that are imported only on demand, and has no operations.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';

export const webPagesFeature = {
  routes: {
    RNWebView: salesRoute(24519, () => import('./RNWebViewPage')),
    ViewOldWebview: salesRoute(24520, () => import('./OldWebViewPage')),
  },
  operations: {},
} satisfies SalesFeature;
