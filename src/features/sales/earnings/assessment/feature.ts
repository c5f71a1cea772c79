import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { assessmentOperations } from './operations';

const targetPage = () => import('./targets/TargetPage');

export const assessmentFeature = {
  routes: {
    ViewMyExamine: salesRoute(24314, () => import('./AssessmentPage')),
    ViewBaseVisitAim: salesRoute(24315, targetPage),
    ViewNewResurgent: salesRoute(24316, targetPage),
    ViewPrivateVisitAim: salesRoute(24317, targetPage),
    ViewDriverVisitDetail: salesRoute(24318, targetPage),
    ViewManageWardenDetail: salesRoute(24319, targetPage),
    ViewExchangeList: salesRoute(24320, () => import('./exchange/ExchangesPage')),
    ViewCutPaymentList: salesRoute(24321, () => import('./deductions/DeductionsPage')),
    ViewCutPaymentDetail: salesRoute(24322, () => import('./deductions/DeductionCausesPage')),
  },
  operations: assessmentOperations,
} satisfies SalesFeature;
