import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const LinesRoute = {
  ViewOperateSiteData: lazyPage(() => import('./SiteDataPage')),
};

export const linesStores = { operateLinesStore: {} };

export const linesActions = {
  operateLinesAction: callsOf(operations),
};

export type LinesActions = typeof linesActions;

export const linesFeature = {
  routes: LinesRoute,
  stores: linesStores,
  actions: linesActions,
  operations,
} satisfies DriverFeature;
