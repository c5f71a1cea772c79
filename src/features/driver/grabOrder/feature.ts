import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const grabOrderFeature = {
  routes: {
    ViewGrabOrderList: lazyPage(() => import('./GrabOrderListPage')),
    ViewGrabOrderDetail: lazyPage(() => import('./GrabOrderDetailPage')),
  },
  operations,
} satisfies DriverFeature;
