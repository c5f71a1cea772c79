import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const SummaryRoute = {
  ViewSummary: UnbuiltPage,
};

export const summaryStores = { yearSummaryStore: {} };

export const summaryActions = {
  yearSummaryAction: callsOf(operations),
};

export const yearSummaryFeature = {
  routes: SummaryRoute,
  stores: summaryStores,
  actions: summaryActions,
  operations,
} satisfies DriverFeature;
