import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const photoTaskFeature = {
  routes: {
    ViewPhotographTaskList: lazyPage(() => import('./PhotographTaskPage')),
  },
  operations,
} satisfies DriverFeature;
