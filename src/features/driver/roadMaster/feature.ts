/*
 * Names the road master's routes and operations. Links in the menu and the delivery page refer to
 * these routes by text, so a new name must be changed there too.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const roadMasterFeature = {
  routes: {
    ViewRoadMasterManager: lazyPage(() => import('./RoadMasterPage')),
    ViewDelivery: lazyPage(() => import('./DeliveryPage')),
    ViewDeliveryDetail: lazyPage(() => import('#/features/driver/leader/shared/TaskbillMerchantsPage')),
    ViewDriverManager: lazyPage(() => import('./DriverManagerPage')),
  },
  operations,
} satisfies DriverFeature;
