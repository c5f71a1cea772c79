import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { shellOperations } from '#/shell/driver/operations';

/** What the shell itself adds to the features. */
export const shellFeature = {
  routes: {
    TestRoute: lazyPage(() => import('./pages/RouteTestPage')),
    ViewPage404: lazyPage(() => import('#/shell/common/FallbackPage')),
  },
  operations: shellOperations,
} satisfies DriverFeature;
