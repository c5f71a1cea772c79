import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const ViewWorkEfficiencyRoute = {
  ViewWorkEfficiency: UnbuiltPage,
  ViewWorkContent: UnbuiltPage,
};

export const efficiencyStores = { efficiencyStore: {} };

export const efficiencyActions = {
  efficiencyAction: callsOf(operations),
};

export const efficiencyFeature = {
  routes: ViewWorkEfficiencyRoute,
  stores: efficiencyStores,
  actions: efficiencyActions,
  operations,
} satisfies DriverFeature;
