import { apiConstant } from '#/app/driver/environment';
import { callsOf, type DriverFeature } from '#/app/driver/feature';
import { UnbuiltPage } from '#/app/driver/UnbuiltPage';

const { V2_API } = apiConstant;

const operations = {
  getEfficiencyList: { path: `${V2_API}/driverWorkReportService/driverWorkReportService/queryWorkReport` },
};

export const ViewWorkEfficiencyRoute = {
  ViewWorkEfficiency: UnbuiltPage,
  ViewWorkContent: UnbuiltPage,
};

export const efficiencyStores = { efficiencyStore: {} };

export const efficiencyActions = {
  efficiencyAction: callsOf(operations),
};

export const efficiencyFeature: DriverFeature = {
  routes: ViewWorkEfficiencyRoute,
  stores: efficiencyStores,
  actions: efficiencyActions,
  operations,
};
