import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { merchantPrices } from './merchantPrices';
import { priceAdjustOperations } from './operations';

const RequestListPage = lazyPage(() => import('./RequestListPage'));
const forMerchants = { pricesOf: merchantPrices };

export const priceAdjustFeature = {
  routes: {
    ViewPriceCheckRecordList: RequestListPage,
    ViewPriceList: RequestListPage,
    ViewPriceAdjustDetail: lazyPage(() => import('./RequestDetailPage')),
    ViewSelectOrgSales: lazyPage(() => import('./choosers/OrganisationPage')),
    ViewStateChose: lazyPage(() => import('./choosers/StatePage')),
    ViewDateChose: lazyPage(() => import('./choosers/DaysPage')),
    ViewCapitalPoolAndHistory: lazyPage(() => import('./fundPool/FundPoolPage')),
    ViewPriceAdjustList: lazyPage(() => import('./shared/ChoicePage'), forMerchants),
    ViewPriceSearchList: lazyPage(() => import('./shared/SearchPage'), forMerchants),
    ViewPriceAdjustEdit: lazyPage(() => import('./RequestPage'), forMerchants),
    ViewBatchTurnUp: lazyPage(() => import('./shared/BatchPage'), forMerchants),
    ViewAddSearch: lazyPage(() => import('./shared/AdditionPage'), forMerchants),
  },
  operations: priceAdjustOperations,
} satisfies SalesFeature;
