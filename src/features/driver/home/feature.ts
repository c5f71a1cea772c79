import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const MainRoute = {
  ViewMainFunction: lazyPage(() => import('./FunctionPage')),
};

export const mainStores = { functionStore: {} };

export const mainActions = {
  functionAction: callsOf(operations),
};

export type MainActions = typeof mainActions;

export const homeFeature = {
  routes: MainRoute,
  stores: mainStores,
  actions: mainActions,
  operations,
} satisfies DriverFeature;
