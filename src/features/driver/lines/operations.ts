import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';

const { V2_API } = apiConstant;

export const operations = {
  queryArrangeRouteFilter: operation(
    `${V2_API}/arrangeRouteQueryService/arrangeRouteQueryService/queryArrangeRouteFilter`,
    { loading: false },
  ),
  queryArrangeRouteSummary: operation(
    `${V2_API}/arrangeRouteQueryService/arrangeRouteQueryService/queryArrangeRouteSummary`,
    { loading: false },
  ),
};
