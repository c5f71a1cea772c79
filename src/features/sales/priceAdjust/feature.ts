/*
 * Lists the pages and operations of price requests under their route names, with each page loaded
 * only when needed.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { priceAdjustOperations } from './operations';

/**
 * One constant serves both list routes, so they share a single lazy component instead of making
 * two of the same page.
 */
const RequestListPage = lazyPage(() => import('./RequestListPage'));

export const priceAdjustFeature = {
  routes: {
    ViewPriceCheckRecordList: RequestListPage,
    ViewPriceList: RequestListPage,
    ViewPriceAdjustDetail: lazyPage(() => import('./RequestDetailPage')),
    ViewSelectOrgSales: lazyPage(() => import('./choosers/OrganisationPage')),
    ViewStateChose: lazyPage(() => import('./choosers/StatePage')),
    ViewDateChose: lazyPage(() => import('./choosers/DaysPage')),
  },
  stores: {},
  actions: {},
  operations: priceAdjustOperations,
} satisfies SalesFeature;
