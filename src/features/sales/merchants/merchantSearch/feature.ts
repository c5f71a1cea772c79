import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { merchantSearchOperations } from './operations';
import { opportunityOperations } from './opportunity/operations';
import { searchOperations } from './shared/operations';

export const merchantSearchFeature = {
  routes: {
    SearchAll: salesPage(24479, () => import('./SearchAllPage')),
    SearchSingle: salesPage(24480, () => import('./SearchSinglePage')),
    ViewSearchType: salesPage(24481, () => import('./searchType/SearchTypePage')),
    ViewSearchAllCompany: salesPage(24482, () => import('./searchType/FoundCompaniesPage')),
    ViewSearchSaler: salesPage(24483, () => import('./searchType/FoundSalespeoplePage')),
    ViewInputJust: salesPage(24484, () => import('./searchType/KeywordPage')),
    ViewCommonSearch: salesPage(24485, () => import('./searchType/FieldKeywordPage')),
    OpportunityStoreList: salesPage(24486, () => import('./opportunity/OpportunityListPage')),
    PotentialStoreDetail: salesPage(24487, () => import('./opportunity/PotentialStorePage')),
  },
  operations: { ...merchantSearchOperations, ...searchOperations, ...opportunityOperations },
} satisfies SalesFeature;
