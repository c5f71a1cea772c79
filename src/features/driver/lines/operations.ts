import type { PageParams } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import type { SiteFilterAnswer, SiteSummary } from './records';

const { V2_API } = apiConstant;

export const operations = {
  queryArrangeRouteFilter: operation<SiteFilterAnswer, PageParams & { deliveryDate: string }>(
    `${V2_API}/arrangeRouteQueryService/arrangeRouteQueryService/queryArrangeRouteFilter`,
    { loading: false },
  ),
  queryArrangeRouteSummary: operation<
    SiteSummary,
    PageParams & { deliveryDate: string; filter?: string | null }
  >(`${V2_API}/arrangeRouteQueryService/arrangeRouteQueryService/queryArrangeRouteSummary`, {
    loading: false,
  }),
};
