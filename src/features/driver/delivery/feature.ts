import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const deliveryFeature = {
  routes: {
    ViewDeliverTask: lazyPage(() => import('./DeliverTaskPage')),
    ViewMerchantMap: lazyPage(() => import('./MerchantMapPage')),
  },
  operations,
} satisfies DriverFeature;
