import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { moduleOperations } from '#/shell/driver/operations';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

export const MainRoute = {
  ViewMainFunction: UnbuiltPage,
  ViewMainMine: UnbuiltPage,
  ViewSpeak: UnbuiltPage,
};

export const mainStores = { functionStore: {} };

export const mainActions = {
  functionAction: callsOf(moduleOperations),
};

export const homeFeature = {
  routes: MainRoute,
  stores: mainStores,
  actions: mainActions,
  operations: moduleOperations,
} satisfies DriverFeature;
