import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const ViewWorkEfficiencyRoute = {
  ViewWorkEfficiency: lazyPage(() => import('./WorkEfficiencyPage')),
  ViewWorkContent: lazyPage(() => import('./WorkContentPage')),
};

export const efficiencyStores = { efficiencyStore: {} };

export const efficiencyActions = {
  efficiencyAction: callsOf(operations),
};

export type EfficiencyActions = typeof efficiencyActions;

export const efficiencyFeature = {
  routes: ViewWorkEfficiencyRoute,
  stores: efficiencyStores,
  actions: efficiencyActions,
  operations,
} satisfies DriverFeature;
