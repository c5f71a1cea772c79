import { FallbackPage } from '#/shell/common/FallbackPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { shellOperations } from '#/shell/driver/operations';

import { RouteTestPage } from './pages/RouteTestPage';

/** What the shell itself adds to the features. */
export const shellFeature = {
  routes: { TestRoute: RouteTestPage, ViewPage404: FallbackPage },
  stores: {},
  actions: {},
  operations: shellOperations,
} satisfies DriverFeature;
