import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { assessmentOperations } from './operations';

const TargetPage = lazyPage(() => import('./targets/TargetPage'));

export const assessmentFeature = {
  routes: {
    ViewMyExamine: lazyPage(() => import('./AssessmentPage')),
    ViewBaseVisitAim: TargetPage,
    ViewNewResurgent: TargetPage,
    ViewPrivateVisitAim: TargetPage,
    ViewDriverVisitDetail: TargetPage,
    ViewManageWardenDetail: TargetPage,
    ViewExchangeList: lazyPage(() => import('./exchange/ExchangesPage')),
    ViewCutPaymentList: lazyPage(() => import('./deductions/DeductionsPage')),
    ViewCutPaymentDetail: lazyPage(() => import('./deductions/DeductionCausesPage')),
  },
  operations: assessmentOperations,
} satisfies SalesFeature;
