import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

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
