import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { incomeOperations } from './operations';

export const incomeFeature = {
  routes: {
    ViewProfit: salesPage(24335, () => import('./IncomePage')),
    ViewProfitNoticeList: salesPage(24336, () => import('./notices/NoticesPage')),
    ViewProfitNoticeDetail: salesPage(24337, () => import('./notices/NoticePage')),
    ViewProfitRecord: salesPage(24338, () => import('./histories/IncomeHistoryPage')),
    ViewProfitActivityDetail: salesPage(24339, () => import('./histories/BonusesPage')),
    ViewProfitPointHistory: salesPage(24340, () => import('./histories/PointHistoryPage')),
    ViewProfitPointHistorySearch: salesPage(24341, () => import('./histories/PointSearchPage')),
    ViewProfitByNew: salesPage(24342, () => import('./tasks/PointMerchantsPage')),
    ViewProfitCompanyTaskDetail: salesPage(24343, () => import('./tasks/MerchantTasksPage')),
    ViewProfitCompanyAnalysisSearch: salesPage(24344, () => import('./analysis/AnalysisSearchPage')),
    ViewProfitCompanyAnalysisDetail: salesPage(24345, () => import('./analysis/MerchantFiguresPage')),
  },
  operations: incomeOperations,
} satisfies SalesFeature;
