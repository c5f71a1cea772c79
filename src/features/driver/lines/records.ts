import type { Figure } from '#/platform/numbers';
import type { ServerButtonGrid, ServerQuota } from '#/shell/driver/widgets/serverRecords';
import type { FilterData } from '#/ui/common/filter/model/types';

export interface SiteFilterAnswer {
  titleName?: string;
  filterData?: FilterData;
}

/** The figures of the delivery sites. */
export interface SiteData {
  titleName?: string;
  quotas?: { data?: ServerQuota[] };
  subQuotas?: { name?: string; total?: Figure; subTotal?: Figure }[];
}

export interface SiteSummary {
  siteData?: SiteData;
  handleButtons?: ServerButtonGrid;
}
