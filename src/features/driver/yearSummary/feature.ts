import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const SummaryRoute = {
  ViewSummary: lazyPage(() => import('./SummaryPage')),
};

export const summaryStores = { yearSummaryStore: {} };

export const summaryActions = {
  yearSummaryAction: callsOf(operations),
};

export type SummaryActions = typeof summaryActions;

export const yearSummaryFeature = {
  routes: SummaryRoute,
  stores: summaryStores,
  actions: summaryActions,
  operations,
} satisfies DriverFeature;
