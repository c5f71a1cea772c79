import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { merchantSearchOperations } from './operations';
import { opportunityOperations } from './opportunity/operations';
import { searchOperations } from './shared/operations';

export const merchantSearchFeature = {
  routes: {
    SearchAll: salesRoute(24479, () => import('./SearchAllPage')),
    SearchSingle: salesRoute(24480, () => import('./SearchSinglePage')),
    ViewSearchType: salesRoute(24481, () => import('./searchType/SearchTypePage')),
    ViewSearchAllCompany: salesRoute(24482, () => import('./searchType/FoundCompaniesPage')),
    ViewSearchSaler: salesRoute(24483, () => import('./searchType/FoundSalespeoplePage')),
    ViewInputJust: salesRoute(24484, () => import('./searchType/KeywordPage')),
    ViewCommonSearch: salesRoute(24485, () => import('./searchType/FieldKeywordPage')),
    OpportunityStoreList: salesRoute(24486, () => import('./opportunity/OpportunityListPage')),
    PotentialStoreDetail: salesRoute(24487, () => import('./opportunity/PotentialStorePage')),
  },
  operations: { ...merchantSearchOperations, ...searchOperations, ...opportunityOperations },
} satisfies SalesFeature;
