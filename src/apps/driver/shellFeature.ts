import { apiConstant } from '#/shell/driver/environment';
import type { DriverFeature } from '#/shell/driver/feature';
import { FallbackPage } from './pages/FallbackPage';
import { RouteTestPage } from './pages/RouteTestPage';

const { V2_API } = apiConstant;

/** What the shell itself adds to the features. */
export const shellFeature: DriverFeature = {
  routes: { TestRoute: RouteTestPage, ViewPage404: FallbackPage },
  stores: {},
  actions: {},
  operations: {
    commonQuest: { path: '/commonQuest' },
    getSecretPhone: { path: `${V2_API}/virtualNumberService/virtualNumberService/bingding` },
  },
};
