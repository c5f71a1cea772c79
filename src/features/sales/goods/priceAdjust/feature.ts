import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { merchantPrices } from './merchantPrices';
import { priceAdjustOperations } from './operations';

const requestListPage = () => import('./RequestListPage');
const forMerchants = { pricesOf: merchantPrices };

export const priceAdjustFeature = {
  routes: {
    ViewPriceCheckRecordList: salesRoute(24432, requestListPage),
    ViewPriceList: salesRoute(24433, requestListPage),
    ViewPriceAdjustDetail: salesRoute(24434, () => import('./RequestDetailPage')),
    ViewSelectOrgSales: salesRoute(24435, () => import('./choosers/OrganisationPage')),
    ViewStateChose: salesRoute(24436, () => import('./choosers/StatePage')),
    ViewDateChose: salesRoute(24437, () => import('./choosers/DaysPage')),
    ViewCapitalPoolAndHistory: salesRoute(24438, () => import('./fundPool/FundPoolPage')),
    ViewPriceAdjustList: salesRoute(24439, () => import('./shared/ChoicePage'), forMerchants),
    ViewPriceSearchList: salesRoute(24440, () => import('./shared/SearchPage'), forMerchants),
    ViewPriceAdjustEdit: salesRoute(24441, () => import('./RequestPage'), forMerchants),
    ViewBatchTurnUp: salesRoute(24442, () => import('./shared/BatchPage'), forMerchants),
    ViewAddSearch: salesRoute(24443, () => import('./shared/AdditionPage'), forMerchants),
  },
  operations: priceAdjustOperations,
} satisfies SalesFeature;
