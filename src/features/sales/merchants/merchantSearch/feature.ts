import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { merchantSearchOperations } from './operations';
import { opportunityOperations } from './opportunity/operations';
import { searchOperations } from './shared/operations';

export const merchantSearchFeature = {
  routes: {
    SearchAll: lazyPage(() => import('./SearchAllPage')),
    SearchSingle: lazyPage(() => import('./SearchSinglePage')),
    ViewSearchType: lazyPage(() => import('./searchType/SearchTypePage')),
    ViewSearchAllCompany: lazyPage(() => import('./searchType/FoundCompaniesPage')),
    ViewSearchSaler: lazyPage(() => import('./searchType/FoundSalespeoplePage')),
    ViewInputJust: lazyPage(() => import('./searchType/KeywordPage')),
    ViewCommonSearch: lazyPage(() => import('./searchType/FieldKeywordPage')),
    OpportunityStoreList: lazyPage(() => import('./opportunity/OpportunityListPage')),
    PotentialStoreDetail: lazyPage(() => import('./opportunity/PotentialStorePage')),
  },
  operations: { ...merchantSearchOperations, ...searchOperations, ...opportunityOperations },
} satisfies SalesFeature;
