import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const LinesRoute = {
  ViewOperateSiteData: UnbuiltPage,
};

export const linesStores = { operateLinesStore: {} };

export const linesActions = {
  operateLinesAction: callsOf(operations),
};

export const linesFeature = {
  routes: LinesRoute,
  stores: linesStores,
  actions: linesActions,
  operations,
} satisfies DriverFeature;
