import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { assessmentOperations } from './operations';

const targetPage = () => import('./targets/TargetPage');

export const assessmentFeature = {
  routes: {
    ViewMyExamine: salesPage(24314, () => import('./AssessmentPage')),
    ViewBaseVisitAim: salesPage(24315, targetPage),
    ViewNewResurgent: salesPage(24316, targetPage),
    ViewPrivateVisitAim: salesPage(24317, targetPage),
    ViewDriverVisitDetail: salesPage(24318, targetPage),
    ViewManageWardenDetail: salesPage(24319, targetPage),
    ViewExchangeList: salesPage(24320, () => import('./exchange/ExchangesPage')),
    ViewCutPaymentList: salesPage(24321, () => import('./deductions/DeductionsPage')),
    ViewCutPaymentDetail: salesPage(24322, () => import('./deductions/DeductionCausesPage')),
  },
  operations: assessmentOperations,
} satisfies SalesFeature;
