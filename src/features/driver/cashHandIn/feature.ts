import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const cashHandInFeature = {
  routes: {
    ViewFinancePayment: lazyPage(() => import('./FinancePaymentPage')),
    ViewFinancialPaymentDetails: lazyPage(() => import('./PaymentDetailsPage')),
  },
  operations,
} satisfies DriverFeature;
