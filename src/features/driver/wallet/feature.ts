import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const walletFeature = {
  routes: {
    ViewMyWallet: lazyPage(() => import('./MyWalletPage')),
    ViewServiceManagementList: lazyPage(() => import('./ServiceIncomePage')),
    ViewTaskIncomeDetail: lazyPage(() => import('./TaskIncomeDetailPage')),
  },
  operations,
} satisfies DriverFeature;
