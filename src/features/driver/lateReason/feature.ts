import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const lateReasonFeature = {
  routes: {
    ViewLateReason: lazyPage(() => import('./LateReasonPage')),
  },
  operations,
} satisfies DriverFeature;
