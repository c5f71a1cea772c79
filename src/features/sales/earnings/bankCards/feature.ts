/*
 * Ties the routes of the bank card pages to their lazily imported modules and hands over the
 * operations that they call.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { bankCardOperations } from './operations';

/**
 * Adding and editing share one form page; only isEdit tells the two routes apart.
 */
export const bankCardsFeature = {
  routes: {
    ViewMyBankCard: salesRoute(24610, () => import('./MyBankCardPage')),
    ViewBankCardInfo: salesRoute(24611, () => import('./BankCardPage')),
    ViewBankCardAdd: salesRoute(24612, () => import('./BankCardFormPage')),
    ViewBankCardEdit: salesRoute(24613, () => import('./BankCardFormPage'), { isEdit: true }),
  },
  operations: bankCardOperations,
} satisfies SalesFeature;
