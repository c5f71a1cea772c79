import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { merchantPrices } from './merchantPrices';
import { priceAdjustOperations } from './operations';

const requestListPage = () => import('./RequestListPage');
const forMerchants = { pricesOf: merchantPrices };

export const priceAdjustFeature = {
  routes: {
    ViewPriceCheckRecordList: salesPage(24432, requestListPage),
    ViewPriceList: salesPage(24433, requestListPage),
    ViewPriceAdjustDetail: salesPage(24434, () => import('./RequestDetailPage')),
    ViewSelectOrgSales: salesPage(24435, () => import('./choosers/OrganisationPage')),
    ViewStateChose: salesPage(24436, () => import('./choosers/StatePage')),
    ViewDateChose: salesPage(24437, () => import('./choosers/DaysPage')),
    ViewCapitalPoolAndHistory: salesPage(24438, () => import('./fundPool/FundPoolPage')),
    ViewPriceAdjustList: salesPage(24439, () => import('./shared/ChoicePage'), forMerchants),
    ViewPriceSearchList: salesPage(24440, () => import('./shared/SearchPage'), forMerchants),
    ViewPriceAdjustEdit: salesPage(24441, () => import('./RequestPage'), forMerchants),
    ViewBatchTurnUp: salesPage(24442, () => import('./shared/BatchPage'), forMerchants),
    ViewAddSearch: salesPage(24443, () => import('./shared/AdditionPage'), forMerchants),
  },
  operations: priceAdjustOperations,
} satisfies SalesFeature;
