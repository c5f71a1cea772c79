import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { incomeOperations } from './operations';

export const incomeFeature = {
  routes: {
    ViewProfit: lazyPage(() => import('./IncomePage')),
    ViewProfitNoticeList: lazyPage(() => import('./notices/NoticesPage')),
    ViewProfitNoticeDetail: lazyPage(() => import('./notices/NoticePage')),
    ViewProfitRecord: lazyPage(() => import('./histories/IncomeHistoryPage')),
    ViewProfitActivityDetail: lazyPage(() => import('./histories/BonusesPage')),
    ViewProfitPointHistory: lazyPage(() => import('./histories/PointHistoryPage')),
    ViewProfitPointHistorySearch: lazyPage(() => import('./histories/PointSearchPage')),
    ViewProfitByNew: lazyPage(() => import('./tasks/PointMerchantsPage')),
    ViewProfitCompanyTaskDetail: lazyPage(() => import('./tasks/MerchantTasksPage')),
    ViewProfitCompanyAnalysisSearch: lazyPage(() => import('./analysis/AnalysisSearchPage')),
    ViewProfitCompanyAnalysisDetail: lazyPage(() => import('./analysis/MerchantFiguresPage')),
  },
  operations: incomeOperations,
} satisfies SalesFeature;
