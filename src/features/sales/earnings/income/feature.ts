import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { incomeOperations } from './operations';

export const incomeFeature = {
  routes: {
    ViewProfit: salesRoute(24335, () => import('./IncomePage')),
    ViewProfitNoticeList: salesRoute(24336, () => import('./notices/NoticesPage')),
    ViewProfitNoticeDetail: salesRoute(24337, () => import('./notices/NoticePage')),
    ViewProfitRecord: salesRoute(24338, () => import('./histories/IncomeHistoryPage')),
    ViewProfitActivityDetail: salesRoute(24339, () => import('./histories/BonusesPage')),
    ViewProfitPointHistory: salesRoute(24340, () => import('./histories/PointHistoryPage')),
    ViewProfitPointHistorySearch: salesRoute(24341, () => import('./histories/PointSearchPage')),
    ViewProfitByNew: salesRoute(24342, () => import('./tasks/PointMerchantsPage')),
    ViewProfitCompanyTaskDetail: salesRoute(24343, () => import('./tasks/MerchantTasksPage')),
    ViewProfitCompanyAnalysisSearch: salesRoute(24344, () => import('./analysis/AnalysisSearchPage')),
    ViewProfitCompanyAnalysisDetail: salesRoute(24345, () => import('./analysis/MerchantFiguresPage')),
  },
  operations: incomeOperations,
} satisfies SalesFeature;
