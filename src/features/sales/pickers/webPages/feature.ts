import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';

export const webPagesFeature = {
  routes: {
    RNWebView: salesPage(24519, () => import('./RNWebViewPage')),
    ViewOldWebview: salesPage(24520, () => import('./OldWebViewPage')),
  },
  operations: {},
} satisfies SalesFeature;
