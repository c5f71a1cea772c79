import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V2_API } = apiConstant;

const operations = {
  queryArrangeRouteFilter: {
    path: `${V2_API}/arrangeRouteQueryService/arrangeRouteQueryService/queryArrangeRouteFilter`,
    loading: false,
  },
  queryArrangeRouteSummary: {
    path: `${V2_API}/arrangeRouteQueryService/arrangeRouteQueryService/queryArrangeRouteSummary`,
    loading: false,
  },
};

export const LinesRoute = {
  ViewOperateSiteData: UnbuiltPage,
};

export const linesStores = { operateLinesStore: {} };

export const linesActions = {
  operateLinesAction: callsOf(operations),
};

export const linesFeature: DriverFeature = {
  routes: LinesRoute,
  stores: linesStores,
  actions: linesActions,
  operations,
};
