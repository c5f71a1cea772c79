import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';

export const webPagesFeature = {
  routes: {
    RNWebView: lazyPage(() => import('./RNWebViewPage')),
    ViewOldWebview: lazyPage(() => import('./OldWebViewPage')),
  },
  operations: {},
} satisfies SalesFeature;
