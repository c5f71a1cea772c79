import { callsOf, type DriverFeature } from '#/app/driver/feature';
import { UnbuiltPage } from '#/app/driver/UnbuiltPage';

const operations = {
  getAnnualReport: { path: '/external/annualReportService/annualReportService/getAnnualReport' },
};

export const SummaryRoute = {
  ViewSummary: UnbuiltPage,
};

export const summaryStores = { yearSummaryStore: {} };

export const summaryActions = {
  yearSummaryAction: callsOf(operations),
};

export const yearSummaryFeature: DriverFeature = {
  routes: SummaryRoute,
  stores: summaryStores,
  actions: summaryActions,
  operations,
};
