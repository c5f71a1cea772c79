import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const pickUpCodeFeature = {
  routes: {
    ViewPickUpNo: lazyPage(() => import('./PickUpNoPage')),
  },
  operations,
} satisfies DriverFeature;
