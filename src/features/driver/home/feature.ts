import { lazyPage } from '#/shell/common/lazyPage';
import type { DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const homeFeature = {
  routes: {
    ViewMainFunction: lazyPage(() => import('./FunctionPage')),
  },
  operations,
} satisfies DriverFeature;
