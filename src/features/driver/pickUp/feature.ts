import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const pickUpFeature = {
  routes: {
    ViewPickUpTaskList: lazyPage(() => import('./PickUpTaskListPage')),
    ViewPickUpList: lazyPage(() => import('./PickUpListPage')),
    ViewPickUpDetails: lazyPage(() => import('./PickUpDetailsPage')),
    ViewPickUpScan: lazyPage(() => import('./PickUpScanPage')),
  },
  operations,
} satisfies DriverFeature;
