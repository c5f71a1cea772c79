import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { merchantPrices } from './merchantPrices';
import { priceAdjustOperations } from './operations';
import { pricePages } from './shared/pricePages';

const RequestListPage = lazyPage(() => import('./RequestListPage'));
const merchantPage = pricePages(merchantPrices);

export const priceAdjustFeature = {
  routes: {
    ViewPriceCheckRecordList: RequestListPage,
    ViewPriceList: RequestListPage,
    ViewPriceAdjustDetail: lazyPage(() => import('./RequestDetailPage')),
    ViewSelectOrgSales: lazyPage(() => import('./choosers/OrganisationPage')),
    ViewStateChose: lazyPage(() => import('./choosers/StatePage')),
    ViewDateChose: lazyPage(() => import('./choosers/DaysPage')),
    ViewCapitalPoolAndHistory: lazyPage(() => import('./fundPool/FundPoolPage')),
    ViewPriceAdjustList: merchantPage(() => import('./shared/ChoicePage')),
    ViewPriceSearchList: merchantPage(() => import('./shared/SearchPage')),
    ViewPriceAdjustEdit: merchantPage(() => import('./RequestPage')),
    ViewBatchTurnUp: merchantPage(() => import('./shared/BatchPage')),
    ViewAddSearch: merchantPage(() => import('./shared/AdditionPage')),
  },
  stores: {},
  actions: {},
  operations: priceAdjustOperations,
} satisfies SalesFeature;
