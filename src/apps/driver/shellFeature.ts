import type { DriverFeature } from '#/shell/driver/feature';
import { shellOperations } from '#/shell/driver/operations';
import { FallbackPage } from './pages/FallbackPage';
import { RouteTestPage } from './pages/RouteTestPage';

/** What the shell itself adds to the features. */
export const shellFeature = {
  routes: { TestRoute: RouteTestPage, ViewPage404: FallbackPage },
  stores: {},
  actions: {},
  operations: shellOperations,
} satisfies DriverFeature;
