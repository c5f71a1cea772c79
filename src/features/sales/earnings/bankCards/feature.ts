import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { bankCardOperations } from './operations';

export const bankCardsFeature = {
  routes: {
    ViewMyBankCard: salesPage(24610, () => import('./MyBankCardPage')),
    ViewBankCardInfo: salesPage(24611, () => import('./BankCardPage')),
    ViewBankCardAdd: salesPage(24612, () => import('./BankCardFormPage')),
    ViewBankCardEdit: salesPage(24613, () => import('./BankCardFormPage'), { isEdit: true }),
  },
  operations: bankCardOperations,
} satisfies SalesFeature;
