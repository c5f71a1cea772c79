import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';

export const webPagesFeature = {
  routes: {
    RNWebView: lazyPage(() => import('./RNWebViewPage')),
    ViewOldWebview: lazyPage(() => import('./OldWebViewPage')),
  },
  stores: {},
  actions: {},
  operations: {},
} satisfies SalesFeature;
