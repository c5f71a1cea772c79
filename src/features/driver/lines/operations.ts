import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { SiteFilterAnswer, SiteSummary } from './records';

const { V2_API } = apiConstant;

export const operations = {
  queryArrangeRouteFilter: operation<SiteFilterAnswer>(
    `${V2_API}/arrangeRouteQueryService/arrangeRouteQueryService/queryArrangeRouteFilter`,
    { loading: false },
  ),
  queryArrangeRouteSummary: operation<SiteSummary>(
    `${V2_API}/arrangeRouteQueryService/arrangeRouteQueryService/queryArrangeRouteSummary`,
    { loading: false },
  ),
};
